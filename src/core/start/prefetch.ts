import { api } from '@/core/requests/api';
import { saveLifeMember } from '@/core/storage/lifeCache';

export interface PrefetchedProfile {
  avatar: string;
  nickname: string;
  declaration: string;
  chenglan_id: string;
}

interface PrefetchRow {
  path: string;
  /** What the screen gets; undefined for a reply of no use to it. The server's reply is unchecked until here. */
  pick: (reply: any) => unknown;
  /** What else is prepared with it. */
  prepare?: (value: any) => void;
}

const PUBLIC = {
  'home-now': {
    path: '/home/now',
    pick: ({ code, data }) => (code === 0 && data?.lunar ? data : undefined),
  },
  'quick-questions': {
    path: '/life-archive/quick-questions',
    pick: ({ code, data }) => (code === 0 && Array.isArray(data) && data.length ? data : undefined),
  },
} satisfies Record<string, PrefetchRow>;

const AUTHED = {
  conversations: {
    path: '/conversations',
    pick: ({ code, data }) => (code === 0 && Array.isArray(data) ? data : undefined),
  },
  'member-overview': {
    path: '/life-archive/member-overview?memberId=self',
    pick: (overview) => (overview.lifeIndex && overview.jingQiShen ? overview : undefined),
    prepare: (overview) => saveLifeMember('self', overview),
  },
  notifications: {
    path: '/notifications',
    pick: ({ code, data, unread }) =>
      code === 0 && Array.isArray(data)
        ? { list: data, unread: typeof unread === 'number' ? unread : 0 }
        : undefined,
  },
  profile: {
    path: '/profile',
    pick: ({ code, data }) => (code === 0 && data ? profileOf(data) : undefined),
    prepare: ({ avatar }: PrefetchedProfile) => void cacheImage(avatar.trim()),
  },
} satisfies Record<string, PrefetchRow>;

export type PrefetchKey = keyof typeof PUBLIC | keyof typeof AUTHED;

const prefetched = new Map<PrefetchKey, unknown>();
/** The token for which signed-in answers are still welcome. */
let awaitedToken: string | undefined;

/** The first value stays until it is taken. */
export function setPrefetch(key: PrefetchKey, value: unknown): void {
  if (!prefetched.has(key)) prefetched.set(key, value);
}

/** Hands the answer to the one screen that shows it before it loads its own. */
export function takePrefetch<T>(key: PrefetchKey): T | undefined {
  const value = prefetched.get(key) as T | undefined;
  prefetched.delete(key);
  return value;
}

/** Forgets the answers that belong to a user, also those under way. */
export function clearAuthedPrefetch(): void {
  awaitedToken = undefined;
  for (const key of Object.keys(AUTHED)) prefetched.delete(key as PrefetchKey);
}

export function prefetchPublicHome(): void {
  for (const [key, row] of Object.entries(PUBLIC)) void prefetch(key as PrefetchKey, row);
}

export function prefetchAuthedHome(token: string): void {
  awaitedToken = token;
  for (const [key, row] of Object.entries(AUTHED)) void prefetch(key as PrefetchKey, row, token);
}

async function prefetch(key: PrefetchKey, { path, pick, prepare }: PrefetchRow, token?: string) {
  try {
    const value = pick(await api.get(path, { sessionToken: token }));
    if (value === undefined || (token && token !== awaitedToken)) return;
    setPrefetch(key, value);
    prepare?.(value);
  } catch {
    // The screen loads for itself.
  }
}

function profileOf(data: Partial<Record<keyof PrefetchedProfile, string | null>>): PrefetchedProfile {
  const { avatar, nickname, declaration, chenglan_id } = data;
  return {
    avatar: avatar || '',
    nickname: nickname || '',
    declaration: declaration || '',
    chenglan_id: chenglan_id || '',
  };
}

async function cacheImage(url: string) {
  if (!url.startsWith('http')) return;
  const { Image } = await import('expo-image');
  await Image.prefetch(url, 'disk');
}
