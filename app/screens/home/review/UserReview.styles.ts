import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';

export const FormFrame = styled.View`
  padding: 24px 15px 40px;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
`;

export const Subtitle = styled.Text`
  ${text('semiBold', 's14', 'gray')}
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
  ${text('regular', 's16', 'doveGray')}
  text-align: center;
  margin: 10px 0 30px;
`;
