import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

const Container = styled(ShadowBox)`
  width: 100%;
  padding: 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 10px;
  margin-bottom: 12px;
  padding-bottom: 10px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.dustyGray};
`;

const HeaderTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
`;

const MainContainer = styled.View``;

interface Props {
  title: string;
  headerIcon: string;
  iconSize?: number;
  children?: ReactNode;
}

/** A card of the confirmation: what it is about, and the rest of it. */
export const PurchaseCard = ({ title, headerIcon, iconSize = 20, children }: Props) => (
  <Container>
    <Header>
      <Icon name={headerIcon} size={iconSize} />
      <HeaderTitle testID="header-title-test">{title}</HeaderTitle>
    </Header>
    <MainContainer testID="children-test">{children}</MainContainer>
  </Container>
);
