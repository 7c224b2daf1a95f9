import { useNavigation, useRoute } from '@react-navigation/native';
import { useFormik } from 'formik';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { FormDialog } from '@/components/modals/FormDialog';
import { ButtonArea, Buttons, ButtonText, MessageText } from '@/components/modals/ModalFrame.styles';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { sendBoardingPassEmail } from '@/store/postbooking/checkin/sendEmail';
import type { AppDispatch } from '@/store/types';
import type { BookingParams } from '../routes';
import { ConfirmationModalCheckin } from './ConfirmationModalCheckin';
import { InitialValues, sendOptions, ValidationSchema } from './emailForm';
import { ModalTypes } from './modalTypes';

/** The address's error and the button that sends it. */
const roomBelowAddress = 90;

const Content = styled.View`
  padding: 20px;
  border: 1px solid ${({ theme }) => theme.colors.alto};
`;

const Options = styled.View`
  margin: 16px 0 6px;
`;

interface Props extends BookingParams {
  isInFront: boolean;
  onClose: () => void;
}

/** Asks where the boarding passes go, sends them, and says so. */
export function SendEmailModal({ isInFront, onClose, pnr, lastName }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { name: screen } = useRoute();
  const [sending, setSending] = useState<'not yet' | 'on its way' | 'sent'>('not yet');

  const form = useFormik({
    initialValues: InitialValues,
    validationSchema: ValidationSchema,
    onSubmit: async ({ email }) => {
      setSending('on its way');
      const { status } = await dispatch(
        sendBoardingPassEmail({
          pnr,
          lastName: lastName.trim().toUpperCase(),
          recipients: [email.trim().toLowerCase()],
          screen,
        }),
      );
      if (status === 'success') {
        setSending('sent');
        return;
      }
      onClose();
      if (navigation.isFocused()) navigation.navigate('ErrorScreen');
    },
  });

  const submit = () => {
    if (!form.isSubmitting) form.submitForm();
  };

  return (
    <>
      <FormDialog
        visible={isInFront && sending === 'not yet'}
        animationType="fade"
        onClose={onClose}
        title={translate('checkin.send-email-text')}
        icon={IconNames.Mail}
        width="283px"
        roomBelowField={roomBelowAddress}
      >
        <Content>
          <MessageText>{translate('checkin.send-email-message')}</MessageText>
          <Options>
            <RadioGroup
              options={sendOptions}
              selected={{ value: form.values.option }}
              onOptionSelected={({ value }) => form.setFieldValue('option', value)}
            />
          </Options>
          <Input
            {...formField(form, 'email')}
            value={form.values.email.trim()}
            label={translate('form.boarding-pass-email')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            textContentType="emailAddress"
            returnKeyType="send"
            onSubmitEditing={submit}
            testID="email-input"
          />
        </Content>
        <Buttons>
          <ButtonArea onPress={submit}>
            <ButtonText>{translate('checkin.send')}</ButtonText>
          </ButtonArea>
        </Buttons>
      </FormDialog>
      <ConfirmationModalCheckin
        isVisible={isInFront && sending === 'sent'}
        modalType={ModalTypes.ConfirmEmailSent}
        onClose={onClose}
        email={form.values.email}
      />
    </>
  );
}
