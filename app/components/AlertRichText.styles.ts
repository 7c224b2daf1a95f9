import styled from 'styled-components/native';

// Beside each other and on further lines; one that is too long alone breaks inside.
export const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  flex-shrink: 1;
`;

export const Plain = styled.Text`
  max-width: 100%;
`;

const Paragraph = styled(Plain)`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.tundora};
`;

const Heading = styled(Plain)`
  ${({ theme }) => theme.fonts.semiBold()}
  color: ${({ theme }) => theme.colors.tundora};
`;

export const pieces = {
  PARAGRAPH: Paragraph,
  H1: styled(Heading)`
    font-size: ${({ theme }) => theme.sizes.s18};
  `,
  H2: styled(Heading)`
    font-size: ${({ theme }) => theme.sizes.s17};
  `,
  H3: styled(Heading)`
    font-size: ${({ theme }) => theme.sizes.s16};
  `,
  ITALIC: styled(Plain)`
    ${({ theme }) => theme.fonts.italic()}
  `,
  STRONG: styled(Plain)`
    ${({ theme }) => theme.fonts.bold()}
  `,
  LINK: styled(Plain)`
    color: ${({ theme }) => theme.colors.blue};
    text-decoration: underline;
    text-decoration-color: ${({ theme }) => theme.colors.blue};
  `,
};
