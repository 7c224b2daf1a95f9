type Amount = number | string | null | undefined;

/** A half goes up: -2.5 gives -2. */
export function round(value?: Amount, decimals = 0): number {
  const power = 10 ** decimals;
  return Math.round(Number(value ?? Number.NaN) * power) / power;
}

function group(text: string): string {
  const [whole = '', ...decimals] = text.replace('.', ',').split(',');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, '.'), ...decimals].join(',');
}

/** 1234567.5 gives 1.234.567,5. Every decimal shows: round an amount that was calculated first. */
export function numberWithDot(value?: Amount, truncate = false): string {
  if (!value) return '0';
  return group(String(truncate ? Math.trunc(Number(value)) : value));
}

/** 1234.5 gives 1.234,50. */
export const numberWithDotAndTwoDecimals = (value?: Amount): string =>
  value ? group(Number(value).toFixed(2)) : '0';

/** What stands before the comma of a formatted number. */
export const numberWithoutDecimals = (formatted?: string | null): string => formatted?.split(',')[0] || '0';
