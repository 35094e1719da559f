/** Whose turn it is, to be seen without reading. */
export const LISTENING = '#18A9C4';
export const HANG_UP = '#E5484D';
