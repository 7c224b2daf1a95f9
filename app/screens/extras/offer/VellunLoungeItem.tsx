import { useDispatch, useSelector } from 'react-redux';
import type { AncillaryPassenger } from '@/api/types/ancillaries';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { priceText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { changeAncillary } from '@/store/shopping/ancillaries/change';
import { getAncillariesCurrency } from '@/store/shopping/ancillaries/offerSelectors';
import type { AppDispatch } from '@/store/types';
import { PassengerChoice } from './PassengerChoice';

/** Whether one passenger waits in the lounge. */
export function VellunLoungeItem({ item: { ancillaryLegs, passengerIndex } }: { item: AncillaryPassenger }) {
  const dispatch = useDispatch<AppDispatch>();
  const currency = useSelector(getAncillariesCurrency);
  const [offer] = ancillaryLegs ?? [];
  const [access] = offer?.ancillaries ?? [];
  if (!offer || !access) return null;
  const { ancillaryCode, price, quantity } = access;

  return (
    <PassengerChoice
      boolean
      label={priceText(price * quantity, currency)}
      name={translate('VELLUN-LOUNGE')}
      value={quantity > 0}
      onValueChange={(isWanted) =>
        dispatch(
          changeAncillary({
            group: ancillaryGroupCodes.VELLUN_LOUNGE,
            passengerIndex,
            leg: offer.leg,
            ancillaryCode,
            newValue: isWanted ? 1 : 0,
          }),
        )
      }
    />
  );
}
