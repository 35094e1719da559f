/** The colours of an old book: they are the same in every theme. */
export const PAPER = {
  card: '#FBF6E9',
  tints: ['#F7ECD6', '#F2E3C8'],
  light: '#FFFBF1',
  ink: '#6B3A2E',
  soft: '#8A6A50',
  rim: '#E0C4A2',
  seal: '#C4452C',
  sealText: '#FFF7EC',
} as const;
