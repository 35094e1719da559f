/** What a text is for, and the size that it has for that before the reader's own type size is applied. */
export const TYPE = {
  /** In badges, on axes, in the cells of a calendar. */
  mark: 11,
  /** Explains what stands beside or above it. */
  note: 12,
  /** The second line of a row, the words below a heading. */
  detail: 13,
  /** What rows and cards say. */
  body: 14,
  /** What is read at length, and what a button does. A text that names no size has this one. */
  reading: 15,
  /** Over a card or a group; what somebody types. */
  heading: 17,
  /** Of a page or a panel; the values side by side on a card. */
  title: 22,
  /** The name or the value that a card is about. */
  display: 28,
  /** The one figure that a page is about. */
  figure: 46,
};

/** A role, or a size made from one where a drawing or the distance to the screen asks for it. */
export type TypeSize = keyof typeof TYPE | number;

export const pointsOf = (size: TypeSize): number => (typeof size === 'number' ? size : TYPE[size]);
