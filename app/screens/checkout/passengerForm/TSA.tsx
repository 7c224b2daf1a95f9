import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer, FormDescription } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { formSection } from './formSection';
import { SectionTitle } from './SectionTitle';

interface Props {
  isChecked: boolean;
  setChecked: (isChecked: boolean) => void;
}

/** For the airports of the United States. */
export const TSA = formSection(
  () => ['redressNumber'],
  ({ isChecked, setChecked }: Props, { field }) => (
    <>
      <SectionTitle icon={IconNames.Message} title={translate('form.tsa')} />
      <FormDescription>{translate('form.tsa-description')}</FormDescription>
      <CheckBoxContainer>
        <CheckBox
          value={isChecked}
          onChecked={() => setChecked(!isChecked)}
          label={translate('form.tsa-checkbox-label')}
          testID="redress-checkbox"
        />
      </CheckBoxContainer>
      {isChecked && (
        <Input
          {...field('redressNumber')}
          label={translate('form.redress-number')}
          keyboardType="number-pad"
          testID="redress-number"
        />
      )}
    </>
  ),
);
