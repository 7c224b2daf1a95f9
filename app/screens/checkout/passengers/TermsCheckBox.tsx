import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer, CheckboxLink } from '@/components/forms/Form.styles';
import { openUrl } from '@/components/openUrl';
import { appConstants } from '@/config/appConstants';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';

const link = (text: string, page: string) => (
  <CheckboxLink key={page} onPress={() => openUrl(page).catch(noop)}>
    {text}
  </CheckboxLink>
);

interface Props {
  value: boolean;
  onChecked: () => void;
  isMissing: boolean;
}

/** Nobody buys without having accepted the conditions. */
export const TermsCheckBox = ({ value, onChecked, isMissing }: Props) => (
  <CheckBoxContainer>
    <CheckBox
      value={value}
      onChecked={onChecked}
      label={[
        translate('form.checkout-accept-conditions[0]'),
        link(translate('form.checkout-accept-conditions[1]').trimEnd(), webLinks.TERMS_BOOKING),
        ` ${translate('form.checkout-accept-conditions[2]')}`,
        link(translate('form.checkout-accept-conditions[3]'), webLinks.LUGGAGE_ALLOWANCE),
        translate('form.checkout-accept-conditions[4]'),
        link(translate('form.checkout-accept-conditions[5]'), appConstants.ASSISTANCE_URL),
      ]}
      error={isMissing ? translate('form.booking-terms-and-conditions-required') : ''}
      testID="terms-and-conditions-checkbox"
    />
  </CheckBoxContainer>
);
