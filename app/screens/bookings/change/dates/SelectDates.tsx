import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { CustomModal } from '@/components/modals/CustomModal';
import { navigationHeaderScreen } from '@/components/navigation/headers';
import { ScreenLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { appConstants } from '@/config/appConstants';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { openAddress } from '@/platform/browser';
import { useOwnBooking } from '@/screens/bookings/booking/useOwnBooking';
import { useOwnHandOver } from '@/screens/bookings/useOwnHandOver';
import {
  getBookingFlightType,
  getBookingLegs,
  getBookingMetadata,
  isFetchingBooking,
} from '@/store/postbooking/booking/selectors';
import { fetchCities } from '@/store/shopping/catalogs/cities';
import { getAncillariesRules } from '@/store/shopping/rules/ancillariesRules';
import type { AppDispatch, RootState } from '@/store/types';
import type { ExchangeRoutes, LegType, SelectedDates } from '../routes';
import { CollapsibleConditions } from './CollapsibleConditions';
import { canChange, canSearch, getExchangeLegs, isOutOfOrder } from './flightsSearchData';
import { LegContent } from './LegContent';
import {
  Buttons,
  Conditions,
  Content,
  Information,
  Notice,
  Page,
  Slanted,
  Strong,
} from './SelectDates.styles';
import { useChangeSearch } from './useChangeSearch';

/** The partner's travel assistance is sold with the trip, and may have been bought for the old days. */
const hasAssistance = (state: RootState) =>
  Object.values(getAncillariesRules(state))[0]?.ancillaries?.some(
    ({ code }) => code === ancillaryGroupCodes.ASSIST_CARD,
  ) ?? false;

type Props = NativeStackScreenProps<ExchangeRoutes, 'SelectDates'>;

/** The first step of a flight change: which flights, and to which day. */
export function SelectDates({ navigation, route: { params } }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const metadata = useSelector(getBookingMetadata);
  const bookingLegs = useSelector(getBookingLegs);
  const flightType = useSelector(getBookingFlightType);
  const legs = useMemo(() => getExchangeLegs(metadata, bookingLegs), [metadata, bookingLegs]);
  const isChangeable = legs.some(canChange);
  const [selectedDates, setSelectedDates] = useState<SelectedDates>({ departure: null, return: null });
  const [isOrderShown, setOrderShown] = useState(false);
  const opened = useOwnHandOver();
  const { isOpening, hasFailed, searchExchangeOffers } = useChangeSearch(opened);
  const booking = useOwnBooking(opened);

  useLayoutEffect(() => {
    navigation.setOptions(
      navigationHeaderScreen({
        title: translate('exchange.flight-change'),
        backgroundColor: theme.colors.alabaster,
        headerLeftIconName: IconNames.Close,
        headerLeftOnPress: () => navigation.goBack(),
      }),
    );
  }, [navigation]);
  useEffect(() => {
    dispatch(fetchCities());
  }, [dispatch]);

  const navigateToDateScreen = (legType: LegType) =>
    navigation.navigate('CalendarPicker', {
      onDateSelected: (day) => setSelectedDates((dates) => ({ ...dates, [legType]: day })),
      selectedDates,
      legType,
    });

  const search = () => {
    navigation.setParams({ hasFailed: false });
    if (isOutOfOrder(selectedDates)) setOrderShown(true);
    else if (selectedDates.departure || selectedDates.return) searchExchangeOffers(selectedDates);
  };

  return (
    <>
      {/* Above what scrolls: the press that has failed came from its end. */}
      {(hasFailed || params?.hasFailed || booking.hasFailed) && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('errors.server.description')}
          button={booking.hasFailed ? translate('errors.retry') : undefined}
          onButtonPress={booking.read}
        />
      )}
      <Page>
        {useSelector(hasAssistance) && (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Alert}
            label={translate('assist-card.exchanges.seat-selection.disclaimer-part-1')}
          />
        )}
        <Content>
          <Information>
            <Strong>{translate('exchange.bold-text')}</Strong>
            <Slanted>{translate('exchange.italic-text')}</Slanted>
          </Information>
          {legs.length > 0 && !isChangeable && (
            <Notice>
              <Alert
                iconName={IconNames.Info}
                label={translate('exchange.no-flight-to-change')}
                textColor={theme.colors.tundora}
                link={appConstants.TEL_PHONE}
                onLinkPress={() => openAddress(appConstants.CALL_URL).catch(noop)}
              />
            </Notice>
          )}
          {legs.map((leg, index) =>
            canChange(leg) ? (
              <LegContent
                // biome-ignore lint/suspicious/noArrayIndexKey: a leg is its place in the trip
                key={index}
                route={[leg.from, leg.to]}
                index={index}
                onSelectDate={navigateToDateScreen}
                showDivider={index === 0 && flightType === 'ROUND_TRIP' && legs.length > 1}
                selectedDates={selectedDates}
                legs={bookingLegs}
              />
            ) : null,
          )}
          <CollapsibleConditions title={translate('label.see-conditions')}>
            <Conditions>{translate('exchange.disclaimer-text')}</Conditions>
          </CollapsibleConditions>
          <Buttons>
            <Button
              primary
              text={translate('exchange.search-flights')}
              disabled={!isChangeable || !canSearch(flightType, selectedDates)}
              onPress={search}
              testID="search-flights-button"
            />
            <Button text={translate('label.cancel')} onPress={() => navigation.goBack()} />
          </Buttons>
        </Content>
      </Page>
      <CustomModal
        isVisible={isOrderShown}
        title={translate('exchange.attention')}
        icon={IconNames.Alert}
        message={translate('exchange.date-validation-message')}
        buttonText={translate('label.accept')}
        onButtonPress={() => setOrderShown(false)}
        onClose={() => setOrderShown(false)}
      />
      {(useSelector(isFetchingBooking) || isOpening) && <ScreenLoader />}
    </>
  );
}
