import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { useHeader } from '@/components/navigation/useHeader';
import { getIconNameByPassengerType } from '@/components/passengerTypes';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { numberWithDot } from '@/helpers/numbers';
import { capitalizeFullName } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { getAncillariesGroups } from '@/store/shopping/ancillaries/generationSelectors';
import type { RootState } from '@/store/types';
import { DetailList } from './DetailList';
import { getListData } from './passengerSections';
import type { PassengerDetailsParams } from './routes';

const Wrapper = styled.View`
  margin: 20px;
`;

const IdBox = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 10px;
`;

const Name = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
  flex: 1;
`;

const Document = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

/** 30.111.222, and a passport as it is. */
const documentText = (number: string) => (/^\d+$/.test(number) ? numberWithDot(number) : number);

const none: never[] = [];

/** The extras that were bought last, as long as they belong to the trip in view. Those of a checkout have no code. */
const getLastBought = (state: RootState, isOfBooking: boolean) =>
  state.ancillariesGeneration.reservationCode === (isOfBooking ? getBookingReservationCode(state) : null)
    ? getAncillariesGroups(state)
    : none;

interface Props {
  data: PassengerDetailsParams['passengerDetail'];
  segments: PassengerDetailsParams['passengerSegments'];
  isOfBooking: boolean;
}

export function PassengerDetails({ data, segments, isOfBooking }: Props) {
  const lastBought = useSelector((state: RootState) => getLastBought(state, isOfBooking));
  const sections = getListData(segments, data, lastBought);
  return (
    <Wrapper>
      <IdBox>
        <Icon name={getIconNameByPassengerType(data.passengerType)} size={20} />
        <Name>{capitalizeFullName(data.name)}</Name>
        {data.document?.documentType && (
          <Document>{`(${documentText(data.document.documentNumber)})`}</Document>
        )}
      </IdBox>
      <DottedLine />
      {sections.map((section) => (
        <Fragment key={section.title}>
          <DetailList {...section} />
          <DottedLine />
        </Fragment>
      ))}
    </Wrapper>
  );
}

/** A passenger's tickets, seats, services and extras. */
export function PassengerDetailsScreen({ route }: { route: { params: PassengerDetailsParams } }) {
  const { passengerDetail, passengerSegments, isOfBooking = false } = route.params;

  useHeader(translate('screenNames.passenger'), { blue: true });

  return (
    <Screen bottom color={theme.colors.white}>
      <ScrollView>
        <PassengerDetails data={passengerDetail} segments={passengerSegments} isOfBooking={isOfBooking} />
      </ScrollView>
    </Screen>
  );
}
