import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSelector, useStore } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { Collapsible } from '@/components/Collapsible';
import { useFeatures } from '@/components/FeatureFlags';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer, Footer, SpacingFooter } from '@/components/forms/Form.styles';
import { isFormEnabledByRules } from '@/components/forms/fieldRules';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import {
  MutableConfirmationModal,
  type MutableConfirmationModalHandle,
} from '@/components/modals/MutableConfirmationModal';
import { headerRight } from '@/components/navigation/headers';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { StepBar } from '@/components/StepBar';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { FlowEvent, NameEvent, TypeEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { AncillariesBookingDetailsCollapsible } from '@/screens/extras/offer/AncillariesBookingDetailsCollapsible';
import { getAnalyticsCheckoutFlow } from '@/store/analytics';
import { isFetchingPassengers } from '@/store/shopping/passengers/selectors';
import { isFetchingPurchaseGeneration } from '@/store/shopping/purchaseGeneration/selectors';
import { getAdvancedPassengerInformationRules } from '@/store/shopping/rules/passengerDataRules';
import { getServerValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { RootState } from '@/store/types';
import { advancedPassengerInformationCodes } from '../advancedPassengerInformation';
import { ContactInformation } from '../contact/ContactInformation';
import { EmergencyContact } from '../contact/EmergencyContact';
import type { PassengersRoutes } from '../routes';
import type { FormHandle } from '../useFormHandle';
import { AncillariesBanner } from './AncillariesBanner';
import { showAncillariesBanner } from './extrasOffer';
import { checkGeneralRequestValidationError } from './generalError';
import { SelectablePassengersList } from './SelectablePassengersList';
import { TermsCheckBox } from './TermsCheckBox';
import { useBackQuestion } from './useBackQuestion';
import { usePassengersStep } from './usePassengersStep';

type Props = NativeStackScreenProps<PassengersRoutes, 'PassengersSelection'>;

/** Who travels, and how to reach them: the first step of a purchase. */
export function PassengersSelection({ navigation }: Props) {
  const { getState } = useStore<RootState>();
  const modal = useRef<MutableConfirmationModalHandle>(null);
  const contact = useRef<FormHandle>(null);
  const emergency = useRef<FormHandle>(null);
  const tops = useRef({ top: 0, emergency: 0, contact: 0 });
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const features = useFeatures();
  const offersExtras = useSelector((state: RootState) => showAncillariesBanner(state, features));
  const isSending = useSelector(isFetchingPassengers);
  const isPurchasing = useSelector(isFetchingPurchaseGeneration);
  const errors = useSelector(getServerValidationErrors);
  const generalError = checkGeneralRequestValidationError(errors);
  const rules = useSelector(getAdvancedPassengerInformationRules);

  const showModal = (name: string) => modal.current?.showModalType(name);
  const step = usePassengersStep({
    contact,
    emergency,
    showModal,
    scrollTo: (part) => scroll.current?.scrollTo({ y: tops.current[part], animated: true }),
  });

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

  const goHome = () => resetCheckoutNavigator(navigation, 'Home');

  const addExtras = () => {
    const type = TypeEvent.UI_INTERACTION;
    const flowData = getAnalyticsCheckoutFlow(getState());
    trackEventAnalytics(NameEvent.ADITTIONAL_SERVICES, { type, flow: FlowEvent.BUY }, flowData);
    trackEventAnalytics(NameEvent.ADITTIONAL_SERVICES, { type, flow: FlowEvent.MILES_EXCHANGE });
    step.send('Ancillaries');
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={isSending || isPurchasing}>
      <MutableConfirmationModal
        ref={modal}
        modals={{
          confirmation: {
            message: translate('modal.confirmation.reserve-message'),
            onAccept: goHome,
          },
          disclaimer: {
            message: translate('modal.interline-minors.message'),
            acceptText: translate('modal.interline-minors.accept'),
            noCancelButton: true,
            onAccept: goHome,
          },
          'repeated-documents': {
            message: translate('modal.repeated-documents.message'),
            acceptText: translate('modal.repeated-documents.accept'),
            noCancelButton: true,
            onAccept: noop,
          },
          'no-passenger-data': {
            message: translate('modal.no-passenger-data.message'),
            acceptText: translate('modal.no-passenger-data.accept'),
            noCancelButton: true,
            onAccept: noop,
          },
          'go-back': {
            message: translate('modal.go-back.message'),
            acceptText: translate('modal.go-back.accept'),
            cancelText: translate('modal.go-back.cancel'),
            // Of the form or the extras, when they lie above this screen.
            onAccept: navigation.goBack,
          },
        }}
      />
      <AncillariesBookingDetailsCollapsible isCheckout />
      <StepBar stepNumber={1} steps={3} />
      {generalError && <Alert type={AlertTypes.Error} iconName={IconNames.Alert} label={generalError} />}
      <KeyboardAvoidingViewHOC innerRef={scroll}>
        <Collapsible isExpanded title={translate('booking.passengers-data')}>
          <SelectablePassengersList disableLabel={step.disableLabel} />
        </Collapsible>
        {isFormEnabledByRules(rules, advancedPassengerInformationCodes.PCTC) && (
          <View onLayout={({ nativeEvent }) => (tops.current.emergency = nativeEvent.layout.y)}>
            <Collapsible isExpanded title={translate('booking.emergency-contact')}>
              <EmergencyContact ref={emergency} validationDetails={errors} />
            </Collapsible>
          </View>
        )}
        <View onLayout={({ nativeEvent }) => (tops.current.contact = nativeEvent.layout.y)}>
          <Collapsible isExpanded title={translate('booking.booking-data')}>
            <ContactInformation ref={contact} validationDetails={errors} />
          </Collapsible>
        </View>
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
