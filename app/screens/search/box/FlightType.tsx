import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { flightTypes, type FlightType as Type } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { type TextKey, translate } from '@/i18n/translate';
import { getFilters, selectFlightType } from '@/store/shopping/searchFilters';
import type { RootState } from '@/store/types';

interface FlightTypeOption {
  type: Type;
  icon: string;
  text: TextKey;
}

export const flightTypeOptions: readonly FlightTypeOption[] = [
  { type: flightTypes.ROUND_TRIP, icon: IconNames.Swap, text: 'COMMON_ROUND_TRIP' },
  { type: flightTypes.ONE_WAY, icon: IconNames.ArrowForward, text: 'COMMON_ONE_WAY' },
  { type: flightTypes.MULTIDESTINY, icon: IconNames.Multidestiny, text: 'COMMON_MULTIDESTINY' },
];

const Tabs = styled.View.attrs({ accessibilityRole: 'tablist' })`
  flex-direction: row;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Tab = styled.TouchableOpacity.attrs({ accessibilityRole: 'tab' })<{ $chosen: boolean }>`
  flex: 1;
  align-items: center;
  padding: 10px 4px 8px;
  border-bottom-width: 3px;
  border-bottom-color: ${({ theme, $chosen }) => ($chosen ? theme.colors.blue : theme.colors.white)};
`;

const TabText = styled.Text<{ $chosen: boolean }>`
  ${({ theme, $chosen }) => ($chosen ? theme.fonts.semiBold() : theme.fonts.regular())}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme, $chosen }) => ($chosen ? theme.colors.blue : theme.colors.doveGray)};
  margin-top: 2px;
`;

export function FlightType({ options }: { options: readonly FlightTypeOption[] }) {
  const dispatch = useDispatch();
  const flightType = useSelector((state: RootState) => getFilters(state).flightType);
  return (
    <Tabs>
      {options.map(({ type, icon, text }) => {
        const chosen = type === flightType;
        return (
          <Tab
            key={type}
            $chosen={chosen}
            accessibilityState={{ selected: chosen }}
            onPress={() => dispatch(selectFlightType(type))}
            testID={text}
          >
            <Icon name={icon} size={24} color={chosen ? theme.colors.blue : theme.colors.gray} />
            <TabText $chosen={chosen}>{translate(text)}</TabText>
          </Tab>
        );
      })}
    </Tabs>
  );
}
