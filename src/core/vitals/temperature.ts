export type TempUnit = 'C' | 'F';

/** Degrees Celsius in the reader's unit, to one decimal. */
export const convTemp = (celsius: number, unit: TempUnit): number =>
  Math.round((unit === 'F' ? (celsius * 9) / 5 + 32 : celsius) * 10) / 10;
