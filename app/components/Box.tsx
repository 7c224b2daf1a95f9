import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { isEmpty } from '@/helpers/isEmpty';
import { Link } from './Link';
import { ShadowBox } from './ShadowBox';
import { text, theme } from './theme';

interface Props {
  title?: string;
  /** The quieter of the two title bars. */
  secondary?: boolean;
  link?: string;
  onLinkPress?: () => void;
  children?: ReactNode;
}

const Card = styled(ShadowBox)`
  width: 100%;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const TitleBar = styled.View<{ $secondary: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 8px 15px;
  border-top-left-radius: 3px;
  border-top-right-radius: 3px;
  background-color: ${({ theme, $secondary }) =>
    $secondary ? theme.colors.pickledBluewood : theme.colors.blue};
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's15', 'white')}
  flex-shrink: 1;
  margin-right: 10px;
`;

const Content = styled.View`
  padding: 15px;
`;

export const Box = ({ title, secondary = false, link, onLinkPress, children }: Props) => (
  <Card>
    <TitleBar $secondary={secondary}>
      <Title>{title}</Title>
      {!isEmpty(link) && (
        <Link color={theme.colors.white} onPress={onLinkPress}>
          {link}
        </Link>
      )}
    </TitleBar>
    <Content>{children}</Content>
  </Card>
);
