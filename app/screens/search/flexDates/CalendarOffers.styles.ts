import styled from 'styled-components/native';
import { text } from '@/components/theme';
import { dayWidth } from './CalendarTile.styles';

export const Month = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's20', 'astral')}
  margin: 16px 0 12px;
  text-align: center;
`;

export const Week = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

export const WeekDay = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
  width: ${dayWidth};
  margin-bottom: 6px;
  text-align: center;
  text-transform: uppercase;
`;
