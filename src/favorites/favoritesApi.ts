import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { PagesSource } from '@/core/requests/usePages';
import type { FavoriteWuxingPayload } from '@/temperament/sharing/favoriteWuxing';

import type { FavoritesTab } from './favoritesTabs';

/** A date as text or in milliseconds. */
type Moment = string | number;

export type SavedMessage = {
  /** Whoever is not the user is the assistant. */
  role: 'user' | (string & {});
  content?: string;
  msgType?: string | null;
  createdAt?: Moment;
};

/** Something that the user saved: a conversation, an answer, or a type as it was found. */
export type FavoriteItem = {
  id: string;
  type: 'chat' | 'message' | 'wuxing' | (string & {});
  title?: string;
  preview?: string;
  createdAt?: Moment;
  /** Of an answer its text, and the conversation while that can be continued. */
  payload?: FavoriteWuxingPayload & { content?: string; conversationId?: string };
  conversationId?: string;
  messages?: readonly SavedMessage[];
};

export const FAVORITE_LISTS = ['favorites'];

const PAGE = 30;

/** Guests have favourites too. */
export const favoritesIn = (tab: FavoritesTab): PagesSource<FavoriteItem> => ({
  key: [...FAVORITE_LISTS, tab],
  idOf: ({ id }) => id,
  isOwn: true,
  isForGuests: true,
  async load(page) {
    const type = tab === 'wuxing' ? tab : 'chat,message';
    const query = { type, offset: page * PAGE, limit: PAGE };
    const reply = await callServer<{ items?: unknown } | null>('/favorites', { query });
    const items = Array.isArray(reply?.items) ? (reply.items as FavoriteItem[]) : [];
    return { items, hasMore: items.length === PAGE };
  },
});

/** The id may come from a link. */
const pathOf = (id: string) => `/favorites/${encodeURIComponent(id)}`;

export const favoriteOf = (id: string) =>
  ownResource(['favorite', id], () => callServer<FavoriteItem>(pathOf(id)), { isForGuests: true });

export const removeFavorite = (id: string) => callServer(pathOf(id), { method: 'DELETE' });
