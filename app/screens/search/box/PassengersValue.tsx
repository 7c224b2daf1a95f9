import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { translate } from '@/i18n/translate';
import { getMappedActiveCabins } from '@/store/shopping/rules/searchBoxRules';
import { getSearchFiltersCabinClass, getSearchFiltersTotalPassengers } from '@/store/shopping/searchFilters';
import { Value } from './Input.styles';

const Cabin = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
`;

/** How many travel, and in which cabin. */
export function PassengersValue() {
  const cabins = useSelector(getMappedActiveCabins);
  const cabinClass = useSelector(getSearchFiltersCabinClass);
  const total = useSelector(getSearchFiltersTotalPassengers);
  const cabin = cabins.find(({ value }) => value === cabinClass.value) ?? cabinClass;
  return (
    <Value $filled>
      {`${total} ${translate(total > 1 ? 'label.passengers' : 'label.passenger')}`}
      {cabin.label && <Cabin>{`, ${cabin.label}`}</Cabin>}
    </Value>
  );
}
