import { memo } from 'react';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { Spacing } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { translate } from '@/i18n/translate';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import { fieldsOf, type SectionProps } from './section';
import { CATEGORY_OPTIONS, doesCategoryNeedNumber } from './taxCategories';

export const TaxPayer = memo(function TaxPayer(section: SectionProps<PayerFormValues['taxPayer']>) {
  const { values, setFieldValue, baseValidationKey } = section;
  const field = fieldsOf(section);
  const label = translate('form.fiscal-situation-type');
  const [category] = values.category;
  return (
    <>
      <DropdownComponent
        label={label}
        placeholder={label}
        options={CATEGORY_OPTIONS}
        value={values.category}
        onOptionSelected={(codes) => setFieldValue(`${baseValidationKey}.category`, codes)}
        error={field('category').error}
        testID="tax-payer-category"
      />
      {category && doesCategoryNeedNumber(category) && (
        <>
          <Spacing />
          <Input
            {...field('number')}
            label={translate('form.fiscal-situation-number')}
            keyboardType="number-pad"
            testID="tax-payer-number"
          />
        </>
      )}
    </>
  );
});
