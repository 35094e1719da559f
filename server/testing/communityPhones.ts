import { randomUUID } from 'node:crypto';
import { DatabaseSync } from 'node:sqlite';
import { createClient } from '@supabase/supabase-js';
import { Hono } from 'hono';
import { openRecords } from '../core/records';
import { tablesRoutes } from '../tables/tablesRoutes';

const db = new DatabaseSync(':memory:');
db.exec('PRAGMA foreign_keys = ON');
export const records = openRecords(db);
// A token is its user's id here.
const identify = (token?: string) =>
  token ? { userId: token, sessionId: '', expiresAt: 0, isRecovering: false } : undefined;
const service = new Hono().route('/rest/v1', tablesRoutes({ db, identify }));

const listeners = new Set<() => void>();

/** The phone in hand: whose it is, and what the network does to its requests. */
export const phone = {
  userId: '',
  network: 'good' as 'good' | 'gone' | 'loses answers',
  handTo(userId: string) {
    phone.userId = userId;
    listeners.forEach((listener) => listener());
  },
};

const client = createClient('http://here', 'public-key', {
  accessToken: async () => phone.userId,
  db: { retry: false },
  global: {
    fetch: async (input, init) => {
      if (phone.network === 'gone') throw new TypeError('fetch failed');
      const reply = await service.fetch(new Request(input, init));
      if (phone.network === 'loses answers' && init?.method === 'POST') throw new TypeError('fetch failed');
      return reply;
    },
  },
});
const session = () => (phone.userId ? { user: { id: phone.userId } } : null);
jest.mock('@/core/session/authClient', () => ({
  initSupabase: async () => ({
    from: (table: string) => client.from(table),
    auth: { getSession: async () => ({ data: { session: session() } }) },
  }),
}));

// The points that a post earns are not the community's.
jest.mock('@/points/pointsApi', () => ({ completeTask: async () => {} }));
jest.mock('@/core/requests/resource', () => ({ markStale: async () => {} }));

jest.mock('@/core/storage/randomUuid', () => ({ randomUuid: () => randomUUID() }));

const stored = new Map<string, string>();
const placeOf = (key: string) => `${phone.userId}/${key}`;
jest.mock('@/core/storage/personalKv', () => ({
  onPersonChange: (listener: () => void) => listeners.add(listener),
  readPersonal: async (key: string) => JSON.parse(stored.get(placeOf(key)) ?? 'null') ?? undefined,
  changePersonal: async (key: string, _: unknown, change: (kept: unknown) => unknown) => {
    const value = change(JSON.parse(stored.get(placeOf(key)) ?? 'null') ?? undefined);
    if (value === undefined) stored.delete(placeOf(key));
    else stored.set(placeOf(key), JSON.stringify(value));
    return { value, isKept: true };
  },
  personalKv: {
    set: async (key: string, text: string) => void stored.set(placeOf(key), text),
    remove: async (key: string) => void stored.delete(placeOf(key)),
    keys: async (beginning: string) =>
      [...stored.keys()]
        .filter((key) => key.startsWith(placeOf(beginning)))
        .map((key) => key.slice(placeOf('').length)),
  },
}));
