import { translate } from '@/i18n/translate';
import {
  responseBodyDestinationAddressSelector,
  responseBodyPassportDocsSelector,
  responseBodyResidenceAddressSelector,
  responseBodyVisaDocsSelector,
} from '../machine/selectors';
import { useCheckInValue } from '../machine/service';
import { Information, Sheet } from '../passengerForm/MissingPassengerData.styles';
import { DestinationAddress } from './DestinationAddress';
import { PassportDocumentation } from './PassportDocumentation';
import { ResidenceAddress } from './ResidenceAddress';
import { VisaDocumentation } from './VisaDocumentation';

/** The form of the one document that the airline asked for last. */
export function AdditionalDocuments() {
  const residence = useCheckInValue(responseBodyResidenceAddressSelector);
  const destination = useCheckInValue(responseBodyDestinationAddressSelector);
  const visa = useCheckInValue(responseBodyVisaDocsSelector)?.visaDocs;
  const passport = useCheckInValue(responseBodyPassportDocsSelector);
  return (
    <Sheet>
      <Information>{translate('checkin.information-text')}</Information>
      {residence && <ResidenceAddress />}
      {destination && <DestinationAddress />}
      {/* Asked for another country's visa, the traveller starts afresh. */}
      {visa && <VisaDocumentation key={visa.country} country={visa.country ?? ''} />}
      {passport && <PassportDocumentation />}
    </Sheet>
  );
}
