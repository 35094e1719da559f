/** What is earned, what is done, what is under way, and what was spent. */
export const POINTS_COLORS = {
  violet: '#7954FF',
  gold: '#F5A623',
  /** Gold that can be read as small type. */
  goldInk: '#A8650A',
  done: '#6FCF97',
  doneInk: '#23824C',
  underWay: '#FFB347',
  spent: '#E4573D',
};

/** Below the first of a list, and below the reader's own place in it. */
export const RANK_GROUNDS = {
  light: { first: '#FFF4DC', own: '#EAE2FF' },
  dark: { first: '#33291A', own: '#2A2342' },
};

export const POINTS_PALETTE = {
  primary: POINTS_COLORS.violet,
  primaryDeep: '#5B3FD4',
  bg: '#F5F2FF',
  card: '#FFFFFF',
};
