import { useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { IconNames } from '@/config/icons';
import { amountText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { getCurrencyLabelByCode } from '@/store/shopping/flightSummary/selectors';
import { getSearchMetadataCurrency } from '@/store/shopping/searchResults';
import type { FareChoice } from './FamilyFares';
import { Amount, AmountLine, Amounts, CommonBar, CommonRow, Quiet, SelectSpace } from './fareBar.styles';

/** The one fare of a trip that is sold whole. */
export function CommonFlightOfferFares({ offer, selectedId, onFarePress }: FareChoice) {
  const currency = useSelector(getSearchMetadataCurrency);
  const [fare] = offer.offers;
  if (!fare) return null;
  return (
    <CommonBar>
      <CommonRow>
        <Amounts>
          <Quiet>{translate('itineraries.fare-per-passenger')}</Quiet>
          <AmountLine>
            <Amount>{amountText(fare.total, currency)}</Amount>
            <Quiet>{getCurrencyLabelByCode(currency)}</Quiet>
            {selectedId && <Icon name={IconNames.Checkbox} size={16} />}
          </AmountLine>
        </Amounts>
        <SelectSpace>
          <Button
            primary
            text={translate('label.select')}
            onPress={() => onFarePress(fare, offer.id)}
            testID="flight-offer-fares"
          />
        </SelectSpace>
      </CommonRow>
      {fare.lowAvailability && (
        <Quiet>{translate('flight-offer-card.available-seats')(fare.seats ?? 0)}</Quiet>
      )}
    </CommonBar>
  );
}
