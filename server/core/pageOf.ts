import type { Call } from './area';
import { refuse } from './refuse';

const MOST = 100;

const wholeNumber = (text: string | undefined, otherwise: number) => {
  if (!text) return otherwise;
  return /^\d{1,9}$/.test(text) ? Number(text) : refuse(400, '数量有误');
};

type Limits = { usual?: number; most?: number };

/** How many entries a request wants. */
export const limitAsked = ({ limit }: Call['query'], { usual = 20, most = MOST }: Limits = {}): number =>
  Math.min(most, Math.max(1, wholeNumber(limit, usual)));

/** The same where a request that names no number wants all. */
export const limitIfAsked = (query: Call['query']): number =>
  limitAsked(query, { usual: Infinity, most: Infinity });

/** The same of a list that is read no further than that. */
export function pageAsked<T>(all: IteratorObject<T>, query: Call['query'], limits?: Limits): T[] {
  return all.drop(wholeNumber(query.offset, 0)).take(limitAsked(query, limits)).toArray();
}

/** The part of a list that a request asks for by "offset" and "limit". */
export function pageOf<T>(all: readonly T[], query: Call['query']) {
  const first = wholeNumber(query.offset, 0);
  const end = first + limitAsked(query);
  return { list: all.slice(first, end), total: all.length, hasMore: end < all.length };
}
