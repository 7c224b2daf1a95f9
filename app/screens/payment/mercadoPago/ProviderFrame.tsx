import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { StepBar } from '@/components/StepBar';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { MethodButton, mercadoPagoLook } from '../chooser/MethodButton';
import { PaymentDetailsCollapsible } from '../PaymentDetailsCollapsible';
import { useCancelButton } from '../useCancelButton';

const Content = styled.View`
  row-gap: 20px;
  padding: 20px 15px;
`;

interface Props {
  isLoading: boolean;
  errorMessage?: string | null;
  /** The trip is booked: there is nothing to cancel any more. */
  isReserved?: boolean;
  children: ReactNode;
  /** Has margins of its own. */
  form?: ReactNode;
}

/** What the screens of a payment at the provider have in common: the price, the step and the way to pay. */
export function ProviderFrame({ isLoading, errorMessage, isReserved = false, children, form }: Props) {
  const cancelDialog = useCancelButton(!isReserved);
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  // The form has emptied itself: it is filled in again from its start.
  useEffect(() => {
    if (errorMessage) scroll.current?.scrollTo({ y: 0, animated: false });
  }, [errorMessage]);
  return (
    <ScreenWithLoader
      bottom
      color={theme.colors.white}
      isLoading={isLoading}
      shouldNotBlockOnError={form !== undefined}
    >
      {cancelDialog}
      <PaymentDetailsCollapsible />
      <StepBar stepNumber={2} steps={3} />
      {errorMessage && (
        <Alert key={errorMessage} type={AlertTypes.Error} iconName={IconNames.Alert} label={errorMessage} />
      )}
      <KeyboardAvoidingViewHOC innerRef={scroll}>
        <Content>
          <View>
            <MethodButton {...mercadoPagoLook} toggled />
          </View>
          {children}
        </Content>
        {form}
      </KeyboardAvoidingViewHOC>
    </ScreenWithLoader>
  );
}
