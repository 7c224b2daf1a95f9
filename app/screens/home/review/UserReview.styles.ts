import styled from 'styled-components/native';
import { images } from '../../../components/images';

export const FormFrame = styled.View`
  padding: 24px 15px 40px;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.blue};
`;

export const Subtitle = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.gray};
  margin: 6px 0 14px;
`;

export const ButtonFrame = styled.View`
  margin-top: 24px;
`;

export const ErrorFrame = styled.View`
  flex: 1;
  padding: 20px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const ErrorPicture = styled.Image.attrs({
  source: images.user_review_form_error,
  resizeMode: 'contain',
})`
  flex: 1;
  width: 100%;
`;

export const ErrorTitle = styled(Title)`
  font-size: ${({ theme }) => theme.sizes.s20};
  text-align: center;
`;

export const ErrorMessage = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: center;
  color: ${({ theme }) => theme.colors.doveGray};
  margin: 10px 0 30px;
`;
