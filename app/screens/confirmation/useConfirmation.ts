import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { RuleRoute } from '@/api/types/rules';
import { FeatureFlags } from '@/components/FeatureFlags';
import { openUrl } from '@/components/openUrl';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { webLinks } from '@/config/webLinks';
import { NameEvent } from '@/helpers/analytics/events';
import { changeMyBookings } from '@/helpers/myBookings';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { AssistCardErrors } from '@/screens/extras/assistCardErrors';
import { reasonOf } from '@/store/answer';
import { confirmedPurchase } from '@/store/home/userReviewApp';
import { addAlert } from '@/store/postbooking/alerts';
import { setIsUnticketedBooking } from '@/store/postbooking/booking/slice';
import { endMemberSession } from '@/store/postbooking/loyalty/session';
import { setAwardAncillaries } from '@/store/shopping/ancillaries/generation';
import { clearAncillaries, clearAncillariesWithMiles } from '@/store/shopping/ancillaries/offers';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import {
  getPurchaseBookingMetadata,
  getPurchaseGenerationWarning,
} from '@/store/shopping/purchaseGeneration/selectors';
import { fetchAncillariesRules } from '@/store/shopping/rules/ancillariesRules';
import { fetchTravelAssistanceOffers } from '@/store/shopping/travelAssistance';
import type { AppDispatch, AppThunk } from '@/store/types';
import { sendConfirmationEvents } from './confirmationEvents';

/** What the phone remembers of the new booking. */
export interface BookingToKeep {
  /** Without it nothing is stored: extras belong to a booking that is there already. */
  reservationCode?: string;
  lastName?: string | null;
  expirationDate?: string;
  departureDate?: string | null;
}

const keepBooking =
  ({ reservationCode, lastName, expirationDate, departureDate }: BookingToKeep): AppThunk =>
  (dispatch) => {
    if (reservationCode) {
      const kept = {
        pnr: reservationCode,
        lastName: lastName || '',
        ...(expirationDate && { expirationDate }),
        ...(departureDate && { departureDate }),
      };
      changeMyBookings((bookings) => [...bookings, kept]).catch(noop);
      dispatch(addAlert(reservationCode));
    }
    dispatch(confirmedPurchase());
  };

/** "AEP-MDZ" as the rules know it. */
function routeOf(text: string): RuleRoute {
  const [origin = '', destination = ''] = text.split('-');
  return { origin, destination };
}

/** Whether the partner's travel assistance is sold on the first route of the trip. */
const offersAssistance = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const route = getPurchaseBookingMetadata(getState())?.routes?.[0];
  if (!route) return false;
  const { response } = await dispatch(fetchAncillariesRules([routeOf(route)]));
  const rules = response?.data?.ancillaryRules?.[route];
  return rules?.ancillaries?.some(({ code }) => code === ancillaryGroupCodes.ASSIST_CARD) ?? false;
};

interface Opening extends BookingToKeep {
  nameEvent: string;
  flow: string;
}

/** What a confirmation does once, when it opens; says whether travel assistance can be offered. */
export function useConfirmationOpening({ nameEvent, flow, ...booking }: Opening): boolean {
  const dispatch = useDispatch<AppDispatch>();
  const { features } = useContext(FeatureFlags);
  const [isAssistanceOffered, setIsAssistanceOffered] = useState(false);

  const open = (): AppThunk => (_, getState) => {
    const opened = getState();
    dispatch(sendConfirmationEvents({ nameEvent, flow, features }));
    if (nameEvent === NameEvent.CHECKOUT_CONFIRM && isFareInMiles(opened)) dispatch(endMemberSession());
    dispatch(keepBooking(booking));
    dispatch(setIsUnticketedBooking(getPurchaseGenerationWarning(opened)));
    dispatch(offersAssistance()).then(setIsAssistanceOffered);
    dispatch(clearAncillaries());
    dispatch(clearAncillariesWithMiles());
    dispatch(setAwardAncillaries(false));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a purchase is confirmed once
  useEffect(() => {
    dispatch(open());
  }, []);

  return isAssistanceOffered;
}

/** Leads to the plans of the partner, to its own page when it misses something, or to an error. */
export function useTravelAssistance(pnr: string, showFailure?: () => void) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();

  return async () => {
    const { failure } = await dispatch(fetchTravelAssistanceOffers(pnr));
    if (!navigation.isFocused()) return;
    if (!failure) {
      navigation.navigate('AssistCardOffersScreen', { pnr });
      return;
    }
    const description = [reasonOf(failure).description].flat();
    if (description.includes(AssistCardErrors.reservationMissingDataAC)) {
      openUrl(webLinks.ASSIST_CARD_HOME).catch(noop);
      return;
    }
    if (showFailure) {
      showFailure();
      return;
    }
    navigation.navigate('AssistCardErrorScreen', {
      errorTitle: translate('assist-card.error-screen.title'),
      errorDescription: translate('assist-card.error-screen.description'),
      buttonText: translate('assist-card.error-screen.button'),
      headerTitle: translate('assist-card.header-title'),
    });
  };
}
