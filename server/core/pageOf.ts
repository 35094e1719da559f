import type { Call } from './area';

const MOST = 100;

const wholeNumber = (text: string | undefined, otherwise: number) =>
  /^\d{1,9}$/.test(text ?? '') ? Number(text) : otherwise;

/** The part of a list that a request asks for by "offset" and "limit". */
export function pageOf<T>(all: readonly T[], { offset, limit }: Call['query']) {
  const first = wholeNumber(offset, 0);
  const end = first + Math.min(MOST, wholeNumber(limit, 20));
  return { list: all.slice(first, end), total: all.length, hasMore: end < all.length };
}
