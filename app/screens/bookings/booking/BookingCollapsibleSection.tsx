import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Collapsible } from '@/components/Collapsible';
import { theme } from '@/components/theme';

const { colors } = theme;

const Content = styled.View`
  flex: 1;
  padding: 16px;
  row-gap: 16px;
`;

interface Props {
  title: string;
  isExpanded?: boolean;
  children?: ReactNode;
}

export const BookingCollapsibleSection = ({ title, isExpanded, children }: Props) => (
  <Collapsible
    title={title}
    isExpanded={isExpanded}
    backgroundColor={colors.blue}
    color={colors.white}
    contentColor={colors.alabaster}
  >
    <Content>{children}</Content>
  </Collapsible>
);
