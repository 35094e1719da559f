import type { Call } from './area';
import type { ListOptions } from './records';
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

/** How many entries come before those. */
export const offsetAsked = ({ offset }: Call['query']): number => wholeNumber(offset, 0);

/** The same of a list that is read no further than that. */
export function pageAsked<T>(all: IteratorObject<T>, query: Call['query'], limits?: Limits): T[] {
  return all.drop(offsetAsked(query)).take(limitAsked(query, limits)).toArray();
}

type Listed<T> = { list: (options: ListOptions) => T[]; count: (options: ListOptions) => number };

/** The part of a list of records that a request asks for by "offset" and "limit": no others are read. */
export function pageOf<T>(records: Listed<T>, query: Call['query'], options: ListOptions = {}) {
  const offset = offsetAsked(query);
  const limit = limitAsked(query);
  const total = records.count(options);
  return { list: records.list({ ...options, offset, limit }), total, hasMore: offset + limit < total };
}
