/** On a phone a press beside a field leaves it focused, and a field grows with its text or placeholder. */
export const KEEPS_FOCUS = {};
export const GROWS = {};
export const KEEPS_TO_ONE_LINE = {};
