import { Fragment } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AncillaryLeg, AncillaryPassenger } from '@/api/types/ancillaries';
import { text } from '@/components/theme';
import { priceText } from '@/helpers/formattedAmount';
import { changeAncillary } from '@/store/shopping/ancillaries/change';
import { getAncillariesCurrency } from '@/store/shopping/ancillaries/offerSelectors';
import type { AppDispatch } from '@/store/types';
import { distribute, getLegChoice } from './legQuantities';
import { PassengerChoice } from './PassengerChoice';

export const LegName = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

interface Props {
  item: AncillaryPassenger;
  /** The code of the group. */
  type: string;
}

/** The bags of one passenger, leg by leg. */
export function LuggageItem({ item: { ancillaryLegs, passengerIndex }, type }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const currency = useSelector(getAncillariesCurrency);

  const choose = (offer: AncillaryLeg, total: number) => {
    for (const change of distribute(offer, total)) {
      dispatch(changeAncillary({ group: type, passengerIndex, leg: offer.leg, ...change }));
    }
  };

  // A trip may fly the same leg twice: each is known by its place.
  return Object.entries(ancillaryLegs ?? []).map(([position, offer]) => {
    const { quantity, price, isFull } = getLegChoice(offer);
    const name = `${offer.leg.origin} - ${offer.leg.destination}`;
    return (
      <Fragment key={position}>
        <LegName>{name}</LegName>
        <PassengerChoice
          label={priceText(price, currency)}
          name={name}
          value={quantity}
          onValueChange={(total) => choose(offer, total)}
          isAddButtonDisabled={isFull}
          isMinusButtonDisabled={quantity <= 0}
        />
      </Fragment>
    );
  });
}
