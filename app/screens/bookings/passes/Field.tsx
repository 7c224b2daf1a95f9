import type { ReactNode } from 'react';
import { type TextKey, translate } from '@/i18n/translate';
import { FieldArea, Label, type Side, Value } from './Card.styles';

interface Props {
  label: TextKey;
  value: string;
  side?: Side;
  /** Leaves its room to what stands beside it. */
  isNarrow?: boolean;
  testID?: string;
  /** A second line. */
  children?: ReactNode;
}

/** One thing that a pass says, under its name. */
export const Field = ({ label, value, side = 'left', isNarrow = false, testID, children }: Props) => (
  <FieldArea $isNarrow={isNarrow}>
    <Label $side={side}>{translate(label)}</Label>
    <Value $side={side} testID={testID}>
      {value}
    </Value>
    {children}
  </FieldArea>
);
