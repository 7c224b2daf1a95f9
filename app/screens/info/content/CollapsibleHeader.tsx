import type { ReactNode } from 'react';
import { Collapsible } from '@/components/Collapsible';
import { theme } from '@/components/theme';

const { colors, shadows } = theme;

interface Props {
  title?: string;
  isExpanded?: boolean;
  children?: ReactNode;
}

/** A part of a page that opens at a press. */
export const CollapsibleHeader = ({ title, isExpanded, children }: Props) => (
  <Collapsible
    title={title}
    isExpanded={isExpanded}
    backgroundColor={colors.concrete}
    color={colors.astral}
    borderColor={shadows.black10}
    contentColor={colors.concrete}
    minHeight="60px"
  >
    {children}
  </Collapsible>
);
