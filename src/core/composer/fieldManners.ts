/** On a phone a press beside a field leaves it focused, and a field grows with its text. */
export const KEEPS_FOCUS = {};
export const GROWS = {};
