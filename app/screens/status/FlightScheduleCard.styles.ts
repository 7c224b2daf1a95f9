import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const Day = styled.Text`
  ${text('bold', 's14', 'gray')}
  text-transform: uppercase;
`;

export const Flight = styled.Text`
  ${text('bold', 's14', 'astral')}
  margin-left: 8px;
`;

export const Logo = styled.Image.attrs({ resizeMode: 'contain' })<{ $width: number; $height: number }>`
  width: ${({ $width }) => $width}px;
  height: ${({ $height }) => $height}px;
`;

export const Stop = styled.View<{ $end: boolean }>`
  align-items: ${({ $end }) => ($end ? 'flex-end' : 'flex-start')};
`;

export const StopDay = styled.Text`
  ${text('regular', 's12', 'gray')}
  text-transform: lowercase;
`;

export const StopTime = styled.Text`
  ${text('semiBold', 's18', 'gray')}
`;

export const Names = styled(Row)`
  width: 100%;
  align-items: flex-start;
  margin-top: 5px;
`;

export const AirportName = styled.Text`
  ${text('regular', 's10', 'gray')}
  max-width: 45%;
`;

export const Details = styled.View`
  align-items: center;
  margin-top: 10px;
`;
