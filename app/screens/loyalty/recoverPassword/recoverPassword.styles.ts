import styled from 'styled-components/native';

export const Wrapper = styled.View`
  gap: 12px;
  padding: 24px 15px;
`;

export const Paragraph = styled.Text<{ $centered?: boolean }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: ${({ $centered }) => ($centered ? 'center' : 'left')};
  color: ${({ theme }) => theme.colors.doveGray};
`;

export const Hint = styled(Paragraph)`
  font-size: ${({ theme }) => theme.sizes.s14};
`;

export const Underlined = styled.Text`
  color: ${({ theme }) => theme.colors.headerBlue};
  text-decoration: underline;
  text-decoration-color: ${({ theme }) => theme.colors.headerBlue};
`;

export const Actions = styled.View`
  align-items: center;
  gap: 24px;
  margin: 32px 0 24px;
`;

export const LawRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

/** A page that only tells something: a picture, and what it says. */
export const Notice = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 24 },
})``;

export const Picture = styled.Image.attrs({ resizeMode: 'contain' })`
  align-self: center;
  max-width: 100%;
`;

export const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s22};
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;

export const Texts = styled.View`
  gap: 12px;
`;
