import styled from 'styled-components/native';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

export const Place = styled.View`
  margin-bottom: 12px;
`;

export const Content = styled(ShadowBox)`
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Pressable = styled.TouchableOpacity`
  flex-direction: row;
`;

export const Stripe = styled.View<{ $color: string }>`
  width: 2%;
  background-color: ${({ $color }) => $color};
`;

export const Texts = styled.View`
  flex: 1;
  padding: 12px 14px;
`;

export const Title = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ $color }) => $color};
`;

export const Message = styled.Text`
  ${text('regular', 's14', 'gray')}
  margin: 4px 0 8px;
`;

export const When = styled.Text`
  ${text('regular', 's12', 'doveGray')}
`;

export const DeleteBox = styled.TouchableOpacity.attrs({ activeOpacity: 0.6, accessibilityRole: 'button' })`
  width: 96px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.platinumGray};
`;

export const DeleteText = styled.Text`
  ${text('regular', 's12', 'doveGray')}
  margin-top: 4px;
`;
