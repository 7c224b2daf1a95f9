import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/forms/CheckBox';
import { CheckBoxContainer } from '@/components/forms/Form.styles';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import { getFirstPassengerValues } from '@/store/shopping/passengersData';
import { formSection } from './formSection';
import { emptyAddress } from './passengerValues';
import { SectionTitle } from './SectionTitle';

type AddressName = 'residentialAddress' | 'destinationAddress';

const texts = {
  residentialAddress: {
    title: translate('form.doca-residence'),
    copy: translate('form.doca-residence-checkbox-label'),
  },
  destinationAddress: {
    title: translate('form.doca-destination'),
    copy: translate('form.doca-destination-checkbox-label'),
  },
};

interface Props {
  index: number;
  name: AddressName;
}

/** Where the passenger lives, or will stay. Who travels together may copy it from the first passenger. */
export const Doca = formSection(
  ({ name }: Props) => [name],
  ({ name, index }: Props, { values, setFieldValue, field }) => {
    const first = useSelector(getFirstPassengerValues)?.[name];
    const [isSameThatFirstPassengerData, setSame] = useState(false);

    const copy = () => {
      const isSame = !isSameThatFirstPassengerData;
      setSame(isSame);
      setFieldValue(name, isSame && first ? { ...first, country: [...first.country] } : emptyAddress());
    };

    const part = (inner: 'state' | 'city' | 'street' | 'zipCode') => ({
      ...field(`${name}.${inner}`),
      testID: `${name}-${inner}`,
    });

    return (
      <>
        <SectionTitle icon={IconNames.Multidestiny} title={texts[name].title} />
        {index > 0 && first && (
          <CheckBoxContainer>
            <CheckBox
              value={isSameThatFirstPassengerData}
              onChecked={copy}
              label={texts[name].copy}
              testID={`${name}-same`}
            />
          </CheckBoxContainer>
        )}
        <SelectableList
          label={translate('form.country')}
          notShowLabelOnHeader
          isSearchable
          searchBarPlaceholder={translate('form.country-placeholder')}
          options={useSelector(getCountriesFirstArg)}
          value={values[name].country}
          onOptionSelected={(codes) => setFieldValue(`${name}.country`, codes)}
          error={field(`${name}.country`).error}
          testID={`${name}-country`}
        />
        <Input {...part('state')} label={translate('form.province')} />
        <Input {...part('city')} label={translate('form.city')} />
        <Input {...part('street')} label={translate('form.address')} />
        <Input {...part('zipCode')} label={translate('form.zip-code')} autoCapitalize="characters" />
      </>
    );
  },
);
