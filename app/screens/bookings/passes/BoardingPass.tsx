import { useMemo, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { IconNames } from '@/config/icons';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { getBookingReservationCode } from '@/store/postbooking/booking/selectors';
import { getReprintError } from '@/store/postbooking/checkin/boardingPass';
import { getCheckinItinenaryData } from '@/store/postbooking/checkin/checkinItinerary';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { boardingPassCards } from './boardingPassCards';
import { Card } from './Card';
import { Page } from './Card.styles';

const Pager = styled.ScrollView.attrs({
  horizontal: true,
  pagingEnabled: true,
  showsHorizontalScrollIndicator: false,
  scrollEventThrottle: 16,
})`
  /* Past the padding of its section, to the edges of the window. */
  margin: 0 -16px;
`;

const Dots = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
  gap: 8px;
`;

const Dot = styled.View<{ $isActive: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme, $isActive }) => theme.colors[$isActive ? 'headerBlue' : 'lightSilver']};
`;

/** The boarding passes of a booking, a page each. */
export function BoardingPass({ pnr }: { pnr: string }) {
  const { width } = useWindowDimensions();
  const passes = useSelector(getCheckinItinenaryData);
  const airports = useSelector(getAirports);
  const isOutdated = !isEmpty(useSelector(getReprintError));
  // The passes can be there when the booking could not be read.
  const reservationCode = useSelector(getBookingReservationCode) ?? pnr;
  const cards = useMemo(
    () => boardingPassCards(passes, { reservationCode, airports }),
    [passes, reservationCode, airports],
  );
  const [page, setPage] = useState(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(nativeEvent.contentOffset.x / width));

  return (
    <>
      {passes?.interlineOrCodeshareSegment && (
        <Alert
          isModal
          type={AlertTypes.Warning}
          iconName={IconNames.Alert}
          label={translate('checkin.codeshare-interline-alert')}
        />
      )}
      <Pager onScroll={follow} testID="scroll-container">
        {cards.map((card, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a pass is its place among the pages
          <Page key={index} $width={width}>
            <Card {...card} isOutdated={isOutdated} />
          </Page>
        ))}
      </Pager>
      <Dots aria-hidden>
        {cards.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same
          <Dot key={index} $isActive={index === page} testID={index === page ? 'active-dot' : 'dot'} />
        ))}
      </Dots>
    </>
  );
}
