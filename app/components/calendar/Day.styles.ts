import styled from 'styled-components/native';
import type { DayMarking } from './markers';

const radius = (rounded?: boolean) => (rounded ? 4 : 0);

export const DayWrapper = styled.TouchableOpacity<{ $marking: DayMarking }>`
  width: 100%;
  height: 45px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme: { colors }, $marking }) => {
    if ($marking.withinFlightDates) return colors.concrete;
    return $marking.selected ? colors.blue : colors.white;
  }};
  border-top-left-radius: ${({ $marking }) => radius($marking.startingDay)}px;
  border-bottom-left-radius: ${({ $marking }) => radius($marking.startingDay)}px;
  border-top-right-radius: ${({ $marking }) => radius($marking.endingDay)}px;
  border-bottom-right-radius: ${({ $marking }) => radius($marking.endingDay)}px;
`;

export const DayValue = styled.Text<{ $selected: boolean; $enabled: boolean }>`
  ${({ theme, $selected }) => ($selected ? theme.fonts.bold() : theme.fonts.regular())}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme: { colors }, $selected, $enabled }) => {
    if ($selected) return colors.white;
    return $enabled ? colors.black : colors.mercury;
  }};
`;

export const TodayIndicator = styled.View<{ $selected: boolean }>`
  position: absolute;
  bottom: 2px;
  width: 4px;
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme, $selected }) => ($selected ? theme.colors.white : theme.colors.blue)};
`;
