/** So much of what was said before an answer stays in view with its beginning: usually the question. */
const ROOM_ABOVE = 72;

type Place = {
  offset: number;
  /** The offset at which the last line is in view. */
  end: number;
  /** Where the latest message begins. */
  latest?: number;
};

/**
 * Where a list stands while its latest message grows: at the end, until the beginning of that message would leave the
 * view. Whoever has read on is not taken back.
 */
export const offsetWhileGrowing = ({ offset, end, latest = Infinity }: Place): number =>
  Math.max(offset, Math.min(end, latest - ROOM_ABOVE));
