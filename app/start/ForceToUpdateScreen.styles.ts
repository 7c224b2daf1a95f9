import styled from 'styled-components/native';
import { images } from '../components/images';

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
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s22};
  text-align: center;
  color: ${({ theme }) => theme.colors.headerBlue};
  margin-bottom: 12px;
`;

export const Description = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: center;
  color: ${({ theme }) => theme.colors.doveGray};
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
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.white};
`;

export const TextButton = styled.TouchableOpacity`
  min-height: 48px;
  justify-content: center;
  margin-top: 8px;
`;

export const CancelText = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-decoration: underline;
  color: ${({ theme }) => theme.colors.headerBlue};
`;
