/** For what stands around a text field: a press there must not end the typing. */
export const KEEPS_FOCUS = { onMouseDown: (event: Event) => event.preventDefault() };

/** Lets a field be as high as its text. */
export const GROWS: object = { fieldSizing: 'content' };

/** For an empty field: a long placeholder ends in dots instead of showing half a second line. */
export const KEEPS_TO_ONE_LINE: object = { whiteSpace: 'nowrap', textOverflow: 'ellipsis' };

export const STARTS_WITH_ONE_LINE = { numberOfLines: 1 };
