import { type ComponentType, memo } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AncillaryPassenger } from '@/api/types/ancillaries';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { getBookingPassengersByIndex } from '@/store/postbooking/booking/selectors';
import { getPassengersByIndex } from '@/store/shopping/passengers/selectors';
import type { RootState } from '@/store/types';
import { LuggageItem } from './LuggageItem';
import { PassengerRow } from './PassengerRow';
import { VellunLoungeItem } from './VellunLoungeItem';

interface Props {
  item: AncillaryPassenger;
  /** The code of the group. */
  type: string;
  isCheckout: boolean;
}

const Frame = styled.View`
  padding: 15px 15px 0;
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

const { ADDITIONAL_LUGGAGE, SPECIAL_LUGGAGE, HAND_LUGGAGE, VELLUN_LOUNGE } = ancillaryGroupCodes;

const controls: Readonly<Record<string, ComponentType<Pick<Props, 'item' | 'type'>>>> = {
  [ADDITIONAL_LUGGAGE]: LuggageItem,
  [SPECIAL_LUGGAGE]: LuggageItem,
  [HAND_LUGGAGE]: LuggageItem,
  [VELLUN_LOUNGE]: VellunLoungeItem,
};

/** What one passenger is offered of a group. A choice draws only the passenger whose it is again. */
export const AncillaryItem = memo(({ item, type, isCheckout }: Props) => {
  const findPassenger = isCheckout ? getPassengersByIndex : getBookingPassengersByIndex;
  const passenger = useSelector((state: RootState) => findPassenger(state, item.passengerIndex));
  const Control = controls[type];
  return (
    <Frame>
      {passenger && <PassengerRow data={passenger} />}
      {Control && <Control item={item} type={type} />}
    </Frame>
  );
});
