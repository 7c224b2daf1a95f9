import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentRef, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { Collapsible, type CollapsibleHandle } from '@/components/Collapsible';
import { useFeatures } from '@/components/FeatureFlags';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer, Footer, SpacingFooter } from '@/components/forms/Form.styles';
import { isFormEnabledByRules } from '@/components/forms/fieldRules';
import type { FormHandle } from '@/components/forms/useCheckedForm';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { LostLists } from '@/components/LostLists';
import type { MutableConfirmationModalHandle } from '@/components/modals/MutableConfirmationModal';
import { headerRight } from '@/components/navigation/headers';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { StepBar } from '@/components/StepBar';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { AncillariesBookingDetailsCollapsible } from '@/screens/extras/offer/AncillariesBookingDetailsCollapsible';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { isFetchingAncillariesGeneration } from '@/store/shopping/ancillaries/generationSelectors';
import { isFetchingPassengers } from '@/store/shopping/passengers/selectors';
import type { ContactFormValues, EmergencyContactFormValues } from '@/store/shopping/passengersData';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { getAdvancedPassengerInformationRules } from '@/store/shopping/rules/passengerDataRules';
import { getServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { RootState } from '@/store/types';
import { advancedPassengerInformationCodes } from '../advancedPassengerInformation';
import { ContactInformation } from '../contact/ContactInformation';
import { EmergencyContact } from '../contact/EmergencyContact';
import type { PassengersRoutes } from '../routes';
import { AncillariesBanner } from './AncillariesBanner';
import { showAncillariesBanner } from './extrasOffer';
import { checkGeneralRequestValidationError } from './generalError';
import { loadMissing, neededLists } from './openPassengers';
import { SelectablePassengersList } from './SelectablePassengersList';
import { StepDialogs } from './StepDialogs';
import { TermsCheckBox } from './TermsCheckBox';
import { useBackQuestion } from './useBackQuestion';
import { usePassengersStep } from './usePassengersStep';

type Props = NativeStackScreenProps<PassengersRoutes, 'PassengersSelection'>;

/** Whoever came back while the extras were on their way waits for their price: the payment needs it. */
const isFetching = (state: RootState) =>
  isFetchingPassengers(state) ||
  isFetchingPurchaseGeneration(state) ||
  isFetchingAncillariesGeneration(state) ||
  isFetchingPaymentOptions(state);

/** Who travels, and how to reach them: the first step of a purchase. */
export function PassengersSelection({ navigation }: Props) {
  const { getState } = useStore<RootState>();
  const modal = useRef<MutableConfirmationModalHandle>(null);
  const contact = useRef<FormHandle<ContactFormValues>>(null);
  const emergency = useRef<FormHandle<EmergencyContactFormValues>>(null);
  const tops = useRef({ top: 0, emergency: 0, contact: 0 });
  const panels = {
    top: useRef<CollapsibleHandle>(null),
    emergency: useRef<CollapsibleHandle>(null),
    contact: useRef<CollapsibleHandle>(null),
  };
  const refusedTop = useRef(0);
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const [goal, setGoal] = useState<{ part: keyof typeof panels }>();
  const features = useFeatures();
  const offersExtras = useSelector((state: RootState) => showAncillariesBanner(state, features));
  const isLoading = useSelector(isFetching);
  const errors = useSelector(getServerValidationErrors);
  const generalError = checkGeneralRequestValidationError(errors);
  const rules = useSelector(getAdvancedPassengerInformationRules);

  const showModal = (name: string) => modal.current?.showModalType(name);
  const step = usePassengersStep({
    contact,
    emergency,
    showModal,
    scrollTo: (part) => {
      panels[part].current?.open();
      setGoal({ part });
    },
  });
  // A panel has its height, and its fields their messages, only once they are drawn.
  useEffect(() => {
    if (!goal) return;
    const inPanel = goal.part === 'contact' ? refusedTop.current : 0;
    scroll.current?.scrollTo({ y: tops.current[goal.part] + inPanel, animated: true });
  }, [goal]);

  const askBeforeBack = () => showModal('go-back');
  useBackQuestion(askBeforeBack);
  useHeader(translate('label.reserve'), { blue: true, onBack: askBeforeBack });
  useLayoutEffect(() => {
    const cancel = {
      headerRightText: translate('label.cancel'),
      headerRightOnPress: () => modal.current?.showModalType('confirmation'),
      color: theme.colors.white,
    };
    navigation.setOptions({ headerRight: () => headerRight(cancel) });
  }, [navigation]);

  const addExtras = () => {
    const type = TypeEvent.UI_INTERACTION;
    const flowData = getAnalyticsCheckoutFlow(getState());
    trackEventAnalytics(NameEvent.ADITTIONAL_SERVICES, { type, flow: FlowEvent.BUY }, flowData);
    trackEventAnalytics(NameEvent.ADITTIONAL_SERVICES, { type, flow: FlowEvent.MILES_EXCHANGE });
    step.send('Ancillaries');
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={isLoading}>
      <StepDialogs ref={modal} />
      <AncillariesBookingDetailsCollapsible isCheckout />
      <StepBar stepNumber={1} steps={3} />
      <LostLists lists={neededLists} load={loadMissing} />
      {generalError && <Alert type={AlertTypes.Error} iconName={IconNames.Alert} label={generalError} />}
      <KeyboardAvoidingViewHOC innerRef={scroll}>
        {/* By the height of what stands above it: a panel that only moves tells nobody in a browser. */}
        <View onLayout={({ nativeEvent }) => (tops.current.contact = nativeEvent.layout.height)}>
          <View onLayout={({ nativeEvent }) => (tops.current.emergency = nativeEvent.layout.height)}>
            <Collapsible ref={panels.top} isExpanded title={translate('booking.passengers-data')}>
              <SelectablePassengersList disableLabel={step.disableLabel} />
            </Collapsible>
          </View>
          {isFormEnabledByRules(rules, advancedPassengerInformationCodes.PCTC) && (
            <Collapsible ref={panels.emergency} isExpanded title={translate('booking.emergency-contact')}>
              <EmergencyContact ref={emergency} validationDetails={errors} />
            </Collapsible>
          )}
        </View>
        <Collapsible ref={panels.contact} isExpanded title={translate('booking.booking-data')}>
          <ContactInformation ref={contact} validationDetails={errors} refusedTop={refusedTop} />
        </Collapsible>
        <Footer>
          <TermsCheckBox {...step.terms} />
          <CheckBoxContainer>
            <CheckBox {...step.marketing} label={translate('form.marketing-engagement')} />
          </CheckBoxContainer>
          <SpacingFooter />
          {offersExtras && (
            <>
              <AncillariesBanner onPress={addExtras} testID="ancillaries-banner" />
              <SpacingFooter />
            </>
          )}
          <Button
            primary
            text={translate('label.continue')}
            onPress={() => step.send('Payments')}
            testID="continue-button"
          />
          <SpacingFooter />
        </Footer>
      </KeyboardAvoidingViewHOC>
    </ScreenWithLoader>
  );
}
