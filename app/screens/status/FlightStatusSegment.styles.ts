import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Segment = styled.View`
  padding-top: 4px;
`;

export const End = styled.View`
  align-items: center;
  padding: 10px 0;
`;

export const Code = styled.Text`
  ${text('semiBold', 's16', 'gray')}
`;

export const Name = styled.Text`
  ${text('regular', 's14', 'gray')}
  text-align: center;
`;

export const Times = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 8px;
`;

export const Time = styled.Text`
  ${text('semiBold', 's20', 'astral')}
`;

export const OldTime = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  text-decoration-line: line-through;
`;

export const Line = styled.View`
  width: 30px;
  height: 1px;
  margin-left: 8px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

export const Dot = styled.View`
  width: 5px;
  height: 5px;
  margin-right: 8px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

export const Day = styled.Text`
  ${text('regular', 's14', 'gray')}
  text-transform: lowercase;
`;

export const Places = styled.View`
  flex-direction: row;
  column-gap: 24px;
  margin-top: 10px;
`;

export const Place = styled.View`
  min-width: 60px;
  align-items: center;
`;

export const PlaceLabel = styled.Text`
  ${text('regular', 's12', 'gray')}
`;

export const PlaceValue = styled.Text`
  ${text('semiBold', 's18', 'astral')}
  text-align: center;
`;

export const Separator = styled.View`
  width: 90%;
  align-self: center;
`;
