import { memo, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DropdownComponent } from '@/components/forms/DropdownComponent';
import { Spacing } from '@/components/forms/Form.styles';
import { getOnlyOneOptionOrEmpty, isOnlyOneOption } from '@/components/forms/fieldRules';
import { Input } from '@/components/forms/Input';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { getCountries } from '@/store/shopping/catalogs/countries';
import {
  fetchProvincesByCountry,
  isFetchingProvinces,
  mapProvinces,
} from '@/store/shopping/catalogs/provinces';
import type { PayerFormValues } from '@/store/shopping/payments/slice';
import type { AppDispatch } from '@/store/types';
import { fieldsOf, type SectionProps } from './section';

interface Props extends SectionProps<PayerFormValues['billingAddress']> {
  /** The provinces of an earlier form are still there: a single one is chosen at once. */
  fillsInOnOpening?: boolean;
}

export const BillingAdress = memo(function BillingAdress({ fillsInOnOpening = false, ...section }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const countries = useSelector(getCountries);
  const provinces = useSelector(mapProvinces);
  const isFetching = useSelector(isFetchingProvinces);
  const { values, setFieldValue, baseValidationKey: base } = section;
  const field = fieldsOf(section);

  const isAwaited = useRef(fillsInOnOpening);
  useEffect(() => {
    if (isAwaited.current && !isFetching && isOnlyOneOption(provinces)) {
      setFieldValue(`${base}.province`, getOnlyOneOptionOrEmpty(provinces));
    }
    isAwaited.current = isFetching;
  }, [isFetching, provinces, setFieldValue, base]);

  const country = useRef('');
  const chooseCountry = async (codes: string[]) => {
    const [code = ''] = codes;
    country.current = code;
    setFieldValue(`${base}.country`, codes);
    setFieldValue(`${base}.province`, []);
    await dispatch(fetchProvincesByCountry(code));
    // The answer for an earlier choice may come last.
    if (country.current !== code) dispatch(fetchProvincesByCountry(country.current));
  };

  return (
    <>
      <DropdownComponent
        label={translate('form.country')}
        placeholder={translate('form.country')}
        searchPlaceholder={translate('form.country-placeholder')}
        isSearchable
        options={countries}
        value={values.country}
        onOptionSelected={chooseCountry}
        error={field('country').error}
        testID="country"
      />
      <Spacing />
      <LostLists lists={['provinces']} load={() => fetchProvincesByCountry(values.country[0] ?? '')} />
      {provinces.length > 0 && (
        <>
          <DropdownComponent
            label={translate('form.province')}
            placeholder={translate('form.province')}
            searchPlaceholder={translate('form.province-placeholder')}
            isSearchable
            options={provinces}
            value={values.province}
            onOptionSelected={(names) => setFieldValue(`${base}.province`, names)}
            error={field('province').error}
            testID="province"
          />
          <Spacing />
        </>
      )}
      <Input {...field('city')} label={translate('form.city')} testID="city" />
      <Spacing />
      <Input {...field('street')} label={translate('form.street')} testID="street" />
      <Spacing />
      <Input {...field('number')} label={translate('form.street-number')} testID="number" />
      <Spacing />
      <Input {...field('floor')} label={translate('form.floor')} keyboardType="number-pad" testID="floor" />
      <Spacing />
      <Input {...field('apartment')} label={translate('form.apartment')} testID="apartment" />
      <Spacing />
      <Input
        {...field('zipCode')}
        label={translate('form.zip-code')}
        autoComplete="postal-code"
        testID="zip-code"
      />
    </>
  );
});
