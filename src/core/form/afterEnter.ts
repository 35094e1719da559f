/** A phone's keyboard goes down with the field's focus, and shows what lay below it. */
export const AFTER_ENTER = {};
