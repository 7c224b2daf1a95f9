import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { Switch } from '@/components/forms/Switch';
import { LostLists } from '@/components/LostLists';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { localFeatureFlags } from '@/config/featureFlags';
import { IconNames } from '@/config/icons';
import { FlowEvent } from '@/helpers/analytics/events';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { getLoyaltyLoginMilesIsLogged } from '@/store/postbooking/loyalty/login';
import { toggleAwardAncillaries } from '@/store/shopping/ancillaries/generation';
import {
  getAwardAncillaries,
  isFetchingAncillariesGeneration,
} from '@/store/shopping/ancillaries/generationSelectors';
import { isFetchingAncillaries } from '@/store/shopping/ancillaries/offerSelectors';
import { isFetchingAncillariesWithMiles } from '@/store/shopping/ancillaries/offers';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import {
  fetchAncillariesRules,
  isAncillariesWithMilesAvailable,
  isFetchingAncillariesRules,
} from '@/store/shopping/rules/ancillariesRules';
import type { AppDispatch, RootState } from '@/store/types';
import { InfoAncillariesBanner } from './AncillariesBanner';
import { AncillariesBookingDetailsCollapsible } from './AncillariesBookingDetailsCollapsible';
import { ButtonWrapper, Header, SwitchLabel } from './AncillariesScreen.styles';
import { ExtrasSection } from './ExtrasSection';
import { getExtrasTrip } from './extrasTrip';
import { MilesSignIn } from './MilesSignIn';
import { sectionCodes } from './sections';
import { useExtrasOffer } from './useExtrasOffer';
import { type ExtrasQuestion, useExtrasOrder } from './useExtrasOrder';

const isFetching = (state: RootState) =>
  isFetchingAncillaries(state) ||
  isFetchingAncillariesWithMiles(state) ||
  isFetchingAncillariesRules(state) ||
  isFetchingAncillariesGeneration(state) ||
  isFetchingPaymentOptions(state) ||
  isFetchingPurchaseGeneration(state);

/** Extras for each passenger and leg: of the purchase in progress, or of a booking that is there already. */
export function AncillariesScreen({ isCheckout = false }: { isCheckout?: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const { ancillaries_with_miles: milesFlag } = useFeatures();
  // The trip that the screen was opened for: the store may hold another one later.
  const [trip] = useState(() => getExtrasTrip(getState(), isCheckout));
  const [question, setQuestion] = useState<ExtrasQuestion>('noneAncillariesSelected');
  const [showsSignIn, setShowsSignIn] = useState(false);
  const dialog = useRef<ConfirmationModalHandle>(null);

  const isLoading = useSelector(isFetching);
  const inMiles = useSelector(getAwardAncillaries);
  const isTripInMiles = useSelector(isFareInMiles);
  const isSoldForMiles = useSelector(isAncillariesWithMilesAvailable);
  const isLoggedIn = useSelector(getLoyaltyLoginMilesIsLogged);

  const hasMilesOffer = useSelector((state: RootState) => state.ancillariesWithMiles.data !== null);

  const flow = isCheckout ? FlowEvent.BUY : FlowEvent.BOOKING;
  const offer = useExtrasOffer(trip, flow);
  const order = useExtrasOrder(trip, flow, (asked) => {
    setQuestion(asked);
    dialog.current?.showModal();
  });

  const isOfferLost = offer.hasFailed || (inMiles && !isCheckout && !hasMilesOffer && !isLoading);

  const toggleMiles = () => {
    if (!isLoggedIn && !inMiles) {
      setShowsSignIn(true);
      return;
    }
    dispatch(toggleAwardAncillaries());
    if (!inMiles) offer.fetchInMiles();
  };

  const questions = {
    noneAncillariesSelectedForPurchase: {
      message: translate('modal.ancillaries.none-ancillaries-selected-for-purchase'),
      acceptText: translate('modal.ancillaries.accept'),
      noCancelButton: true,
      onAccept: noop,
    },
    noneAncillariesSelected: {
      message: translate('modal.ancillaries.none-ancillaries-selected'),
      noCancelButton: true,
      onAccept: noop,
    },
    someAncillariesSelected: {
      message: translate('modal.ancillaries.some-ancillaries-selected'),
      onAccept: order.goOn,
    },
  };

  return (
    <ScreenWithLoader bottom isLoading={isLoading}>
      <AncillariesBookingDetailsCollapsible isCheckout={isCheckout} isAwardAncillaries={inMiles} />
      {order.showMilesAlert && (inMiles || (isCheckout && isTripInMiles)) && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('ancillaries-and-miles.not-enough')}
        />
      )}
      {(isOfferLost || order.hasFailed) && (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('errors.server.description')}
          button={isOfferLost ? translate('errors.retry') : undefined}
          onButtonPress={offer.hasFailed ? offer.retry : offer.fetchInMiles}
        />
      )}
      <ScrollView testID="ancillaries-scroll-view">
        {localFeatureFlags.ANCILLARIES.enabled && <InfoAncillariesBanner />}
        {milesFlag.post_booking && isLoggedIn && !isCheckout && !offer.hasFailed && (
          <LostLists lists={['ancillariesRules']} load={() => fetchAncillariesRules(trip.routes, true)} />
        )}
        {milesFlag.post_booking && isSoldForMiles && !isCheckout && (
          <Header>
            <Switch
              value={inMiles}
              label={<SwitchLabel>{translate('ancillaries-and-miles.switch')}</SwitchLabel>}
              onToggle={toggleMiles}
              // Whoever has not signed in is asked to.
              disabled={!isLoggedIn}
              showMaintenanceModal={toggleMiles}
              testID="search-flex-dates-switch"
            />
          </Header>
        )}
        {sectionCodes.map((type) => (
          <ExtrasSection key={type} type={type} isCheckout={isCheckout} />
        ))}
        <ButtonWrapper>
          <Button
            primary
            text={translate(isCheckout ? 'label.select' : 'label.buy')}
            onPress={order.onSend}
            testID="select-ancillaries-button"
          />
        </ButtonWrapper>
      </ScrollView>
      <ConfirmationModal ref={dialog} {...questions[question]} />
      {!trip.isCheckout && (
        <MilesSignIn isOpen={showsSignIn} onClose={() => setShowsSignIn(false)} booking={trip.id} />
      )}
    </ScreenWithLoader>
  );
}
