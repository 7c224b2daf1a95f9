import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Wrapper = styled.View`
  gap: 12px;
  padding: 24px 15px;
`;

export const Paragraph = styled.Text<{ $centered?: boolean }>`
  ${text('regular', 's16', 'doveGray')}
  text-align: ${({ $centered }) => ($centered ? 'center' : 'left')};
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
  ${text('semiBold', 's22', 'blue')}
  text-align: center;
`;

export const Texts = styled.View`
  gap: 12px;
`;
