import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const FormFrame = styled.View`
  padding: 16px 20px 24px;
`;

export const Instruction = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
  margin-bottom: 6px;
`;

export const Conditions = styled.View`
  margin: 14px 0 4px;
`;

/** Over everything while the airline is asked. */
export const LoadingLayer = styled.View`
  position: absolute;
  width: 100%;
  height: 100%;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.shadows.black30};
`;
