import styled from 'styled-components/native';
import { images } from '../images';
import { text } from '../theme';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Content = styled.View`
  height: 75%;
  justify-content: center;
  align-items: center;
`;

export const Heading = styled.View`
  flex-direction: row;
  align-items: flex-end;
`;

export const Texts = styled.View`
  width: 154px;
`;

export const Headline = styled.Text`
  ${text('semiBold', 's16', 'astral')}
  margin-bottom: 10px;
  text-align: right;
`;

export const Picture = styled.Image.attrs({ source: images.search_results_error, resizeMode: 'cover' })`
  width: 104px;
  height: 104px;
`;

export const Description = styled.Text`
  ${text('regular', 's14', 'gray')}
  width: 262px;
  margin-top: 18px;
`;

export const ButtonBox = styled.View`
  width: 64%;
  margin-top: 29px;
`;
