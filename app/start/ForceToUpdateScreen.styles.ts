import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';

export const Wrapper = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 30px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Picture = styled.Image.attrs({ source: images.miles_message, resizeMode: 'contain' })`
  width: 220px;
  height: 220px;
  margin-bottom: 24px;
`;

export const Heading = styled.Text`
  ${text('semiBold', 's22', 'headerBlue')}
  text-align: center;
  margin-bottom: 12px;
`;

export const Description = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  text-align: center;
`;

export const UpdateButton = styled.TouchableOpacity`
  width: 100%;
  min-height: 48px;
  justify-content: center;
  align-items: center;
  border-radius: 3px;
  margin-top: 28px;
  background-color: ${({ theme }) => theme.colors.headerBlue};
`;

export const ButtonText = styled.Text`
  ${text('semiBold', 's16', 'white')}
`;

export const TextButton = styled.TouchableOpacity`
  min-height: 48px;
  justify-content: center;
  margin-top: 8px;
`;

export const CancelText = styled.Text`
  ${text('regular', 's16', 'headerBlue')}
  text-decoration: underline;
`;
