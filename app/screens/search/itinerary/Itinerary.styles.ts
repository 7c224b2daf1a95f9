import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Card = styled.View`
  flex-direction: row;
  column-gap: 12px;
`;

/** From the line that says when the flight leaves to the one that says when it lands. */
export const TimeLine = styled.View`
  width: 12px;
  align-items: center;
  padding: 5px 0 ${({ theme }) => theme.size(44)};
`;

export const Dot = styled.View`
  width: 12px;
  height: 12px;
  border: 2px solid ${({ theme }) => theme.colors.blue};
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Line = styled.View`
  flex: 1;
  width: 2px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.blue};
`;

export const Tick = styled.View`
  width: 10px;
  height: 2px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

export const Facts = styled.View`
  flex: 1;
  row-gap: 12px;
`;

export const SmallText = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

export const Strong = styled(SmallText)`
  ${({ theme }) => theme.fonts.semiBold()}
`;

export const TimeText = styled(Strong)`
  font-size: ${({ theme }) => theme.sizes.s18};
`;

export const AirportCode = styled.Text`
  color: ${({ theme }) => theme.colors.blue};
`;

export const FlightBlock = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
  padding: 10px 12px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

export const FlightNames = styled.View`
  flex: 1;
`;

export const WaitingRow = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 9px;
`;

export const WaitingBlock = styled.View`
  flex: 1;
  padding: 10px 12px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.zumthor};
`;
