import { useFormik } from 'formik';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckboxLink } from '@/components/forms/Form.styles';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { InformationModal } from '@/components/modals/InformationModal';
import { openUrl } from '@/components/openUrl';
import { theme } from '@/components/theme';
import { buildConfig, getPlatform } from '@/config/buildConfig';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { getParamsData } from '@/store/postbooking/checkin/bookingsToCheckinParams';
import { Conditions, FormFrame, Instruction } from './CheckIn.styles';
import { ValidationSchema } from './ValidationSchema';

export interface SearchValues {
  pnr: string;
  lastName: string;
  acceptConditions: boolean;
}

const InitialValues: SearchValues = { pnr: '', lastName: '', acceptConditions: false };

/** An Android keyboard makes no suggestions for a password, and this one stays readable. */
const asTyped =
  getPlatform() === 'android' ? ({ secureTextEntry: true, keyboardType: 'visible-password' } as const) : {};

/** My trips keep a name as it was typed; the check-in knows no accents. An ñ is a letter of its own. */
const withoutAccents = (name: string) =>
  name.normalize('NFC').replace(/[^Ññ]/g, (letter) => letter.normalize('NFD').charAt(0));

const readConditions = () => openUrl(buildConfig.CHECKIN_TERMS_AND_CONDITIONS).catch(noop);

/** Which reservation, and whose. */
export function CheckIn({ onHandleSubmit }: { onHandleSubmit: (values: SearchValues) => void }) {
  const [handedOver] = useSelector(getParamsData);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const lastName = useRef<TextInput>(null);
  const form = useFormik<SearchValues>({
    initialValues: {
      ...InitialValues,
      ...(handedOver && { pnr: handedOver.pnr, lastName: withoutAccents(handedOver.lastName) }),
    },
    validationSchema: ValidationSchema,
    onSubmit: onHandleSubmit,
  });
  const { acceptConditions } = form.values;

  return (
    <FormFrame>
      <Instruction>{translate('checkin.reservation-pnr')}</Instruction>
      <Input
        {...formField(form, 'pnr')}
        {...asTyped}
        onChangeText={(typed) => form.setFieldValue('pnr', typed.toUpperCase())}
        label={translate('form.pnr')}
        maxLength={6}
        autoCapitalize="none"
        autoCorrect={false}
        iconName={IconNames.HelpOutline}
        colorIcon={theme.colors.gray}
        onIconPress={() => setIsHelpOpen(true)}
        returnKeyType="next"
        onSubmitEditing={() => lastName.current?.focus()}
        testID="pnr-input-test"
      />
      <Input
        {...formField(form, 'lastName')}
        ref={lastName}
        label={translate('form.check-in-last-name')}
        maxLength={30}
        autoCorrect={false}
        testID="last-name-input-test"
      />
      <Conditions>
        <CheckBox
          value={acceptConditions}
          onChecked={() => form.setFieldValue('acceptConditions', !acceptConditions)}
          label={[
            `${translate('form.check-in-accept-conditions[0]')} `,
            <CheckboxLink key="conditions" onPress={readConditions}>
              {translate('form.check-in-accept-conditions[1]')}
            </CheckboxLink>,
            ` ${translate('form.check-in-accept-conditions[2]')}`,
          ]}
          testID="accept-conditions-checkbox-test"
        />
      </Conditions>
      <Button
        primary
        text={translate('label.continue')}
        disabled={!acceptConditions}
        onPress={() => form.submitForm()}
        testID="continue-button-test"
      />
      <InformationModal
        modalVisible={isHelpOpen}
        hideModal={() => setIsHelpOpen(false)}
        title={translate('information-modal.title')}
        message={translate('information-modal.message')}
        bigCloseButton
      />
    </FormFrame>
  );
}
