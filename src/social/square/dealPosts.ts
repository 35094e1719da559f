import type { ZodererPost } from '../feed/feedRecords';

/** A place in two columns that are filled in turn; the shorter one may have places without a post. */
export type Slot = { key: string; post?: ZodererPost };

const heightOf = ({ videoUrl, videoCover, images }: ZodererPost) =>
  videoUrl || videoCover || images.length > 0 ? 300 : 180;

/** Deals posts to two columns, each to the one that is lower by then. More posts at the end move none before them. */
export function dealPosts(posts: readonly ZodererPost[]): Slot[] {
  const columns = [[], []] as [ZodererPost[], ZodererPost[]];
  const heights = [0, 0];
  for (const post of posts) {
    const side = heights[0] <= heights[1] ? 0 : 1;
    columns[side].push(post);
    heights[side] += heightOf(post);
  }
  const [left, right] = columns;
  const rows = Math.max(left.length, right.length);
  const slots = Array.from({ length: rows }, (_, row) =>
    columns.map((column, side) => ({ key: column[row]?.id ?? `${side} ${row}`, post: column[row] })),
  ).flat();
  while (slots.length > 0 && !slots[slots.length - 1].post) slots.pop();
  return slots;
}
