/**
 * On a phone a press beside a field leaves it focused, and a field grows with its text or placeholder: a number of lines
 * would be the most that it shows.
 */
export const KEEPS_FOCUS = {};
export const GROWS = {};
export const KEEPS_TO_ONE_LINE = {};
export const STARTS_WITH_ONE_LINE = {};
