import { isValidElement, type ReactNode } from 'react';

/** What a label says, for a screen reader: a composed one may hold links and bold words. */
export function textOf(label: ReactNode): string {
  if (typeof label === 'string' || typeof label === 'number') return String(label);
  if (Array.isArray(label)) return label.map(textOf).join('');
  return isValidElement<{ children?: ReactNode }>(label) ? textOf(label.props.children) : '';
}
