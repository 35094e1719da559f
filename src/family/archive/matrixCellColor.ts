/**
 * Holds the matrix's table of elements and turns an element with its value into a cell colour,
 * where the value sets just the opacity.
 */
type RowElement = {
  element: string;
  head: string;
  cell: readonly [red: number, green: number, blue: number];
};

/** The columns of the matrix. */
export const MATRIX_ELEMENTS: readonly RowElement[] = [
  { element: '木', head: '#34D399', cell: [47, 176, 131] },
  { element: '火', head: '#F87171', cell: [234, 107, 107] },
  { element: '土', head: '#FBBF24', cell: [231, 169, 59] },
  { element: '金', head: '#E5E4E2', cell: [217, 196, 142] },
  { element: '水', head: '#60A5FA', cell: [76, 144, 232] },
];
/**
 * Stands in for an element that the table does not have.
 */
const ACCENT = [121, 84, 255] as const;

/** The more of an element somebody has, the fuller its colour. */
export function matrixCellColor(element: string, value: unknown): string {
  // Anything but a positive number counts as 0, for an opacity of 0.28; 50 gives 0.62, and 100 or
  // more gives 0.96.
  const share = typeof value === 'number' && value > 0 ? Math.min(value, 100) / 100 : 0;
  const color = MATRIX_ELEMENTS.find((one) => one.element === element)?.cell ?? ACCENT;
  return `rgba(${color.join(', ')}, ${(0.28 + share * 0.68).toFixed(2)})`;
}
