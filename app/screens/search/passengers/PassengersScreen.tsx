import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PassengerCounts } from '@/api/types/catalogs';
import { Button } from '@/components/Button';
import { FieldScreen } from '@/components/forms/FieldScreen';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { useRequestEnd } from '@/components/navigation/useRequestEnd';
import { getDescriptionByPassengerType, getLabelByPassengerType } from '@/components/passengerTypes';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import {
  getMappedActiveCabins,
  getMaxInfPerAdt,
  getMaxPassengers,
  getMaxPassengersByType,
  getMinPassengersByType,
  isFetchingSearchBoxRules,
} from '@/store/shopping/rules/searchBoxRules';
import {
  type CabinChoice,
  getSearchFiltersCabinClass,
  getSearchFiltersPassengers,
  selectPassengers,
} from '@/store/shopping/searchFilters';
import { PassengerSelection } from './PassengerSelection';
import { CabinSection, Cabins, Content, Footer, SectionTitle } from './PassengersScreen.styles';
import { isAddButtonDisabled, isMinusButtonDisabled, passengerTypes, totalOf } from './passengerLimits';

/** Who travels, and in which cabin. The search changes with "Aplicar" only. */
export function PassengersScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const cabins = useSelector(getMappedActiveCabins);
  const isFetchingRules = useSelector(isFetchingSearchBoxRules);
  const rules = {
    minimums: useSelector(getMinPassengersByType),
    maximums: useSelector(getMaxPassengersByType),
    maxPassengers: useSelector(getMaxPassengers),
    maxInfPerAdt: useSelector(getMaxInfPerAdt),
  };
  const [cabinClass, setCabinClass] = useState<CabinChoice>(useSelector(getSearchFiltersCabinClass));
  const passengers = useSelector(getSearchFiltersPassengers);
  const [counts, setCounts] = useState<PassengerCounts>(() => {
    const [ADT, CHD, INF] = rules.minimums;
    return passengers ?? { ADT, CHD, INF };
  });

  useRequestEnd(isFetchingRules, () => {
    const [first] = cabins;
    if (first && !cabins.some(({ value }) => value === cabinClass.value)) setCabinClass(first);
  });

  const apply = () => {
    dispatch(selectPassengers(cabinClass, counts));
    navigation.goBack();
  };

  return (
    <FieldScreen placeholder={translate('SEARCH_passengersTitle')}>
      <Content>
        <SectionTitle>{translate('COMMON_passengers')}</SectionTitle>
        {passengerTypes.map((type) => (
          <PassengerSelection
            key={type}
            label={getLabelByPassengerType(type, false)}
            subline={getDescriptionByPassengerType(type)}
            value={counts[type]}
            onValueChange={(value) => setCounts({ ...counts, [type]: value })}
            isMinusButtonDisabled={isMinusButtonDisabled(type, counts, rules)}
            isAddButtonDisabled={isAddButtonDisabled(type, counts, rules)}
          />
        ))}
        <CabinSection>
          <SectionTitle>{translate('COMMON_class')}</SectionTitle>
          {!isFetchingRules && (
            <Cabins>
              <RadioGroup options={cabins} selected={cabinClass} onOptionSelected={setCabinClass} />
            </Cabins>
          )}
        </CabinSection>
      </Content>
      <Footer>
        <Button
          primary
          text={translate('COMMON_apply')}
          disabled={totalOf(counts) === 0}
          fontSize={theme.sizeNumber(16)}
          padding="14px 0"
          onPress={apply}
        />
      </Footer>
    </FieldScreen>
  );
}
