export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** One line: the ratio first, since only that means something on another machine. */
export function report(name: string, own: number, measure: number, unit: string): void {
  const ratio = (own / measure).toFixed(2).padStart(6);
  console.log(`${ratio}x  ${name.padEnd(60)} ${own.toFixed(1)} against ${measure.toFixed(1)} ${unit}`);
}
