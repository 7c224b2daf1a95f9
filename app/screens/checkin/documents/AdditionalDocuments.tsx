import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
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

/** The form of the one document that the airline asked for last. Each begins at its top. */
export function AdditionalDocuments() {
  const residence = useCheckInValue(responseBodyResidenceAddressSelector)?.residenceAddress;
  const destination = useCheckInValue(responseBodyDestinationAddressSelector)?.destinationAddress;
  const visa = useCheckInValue(responseBodyVisaDocsSelector)?.visaDocs;
  const passport = useCheckInValue(responseBodyPassportDocsSelector)?.passportDocs;
  const asked = residence ?? destination ?? visa ?? passport;
  return (
    <KeyboardAvoidingViewHOC key={asked?.description}>
      <Sheet>
        <Information>{translate('checkin.information-text')}</Information>
        {residence && <ResidenceAddress />}
        {destination && <DestinationAddress />}
        {/* Asked for another country's visa, the traveller starts afresh. */}
        {visa && <VisaDocumentation key={visa.country} country={visa.country ?? ''} />}
        {passport && <PassportDocumentation />}
      </Sheet>
    </KeyboardAvoidingViewHOC>
  );
}
