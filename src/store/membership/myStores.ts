import { entryIn } from '@/almanac/entryIn';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { zh } from '@/i18n/zh';

import { askStores } from './askStores';

/** A store to which the user belongs. */
export interface StoreMembership {
  store_id: string;
  store_name: string;
  role: string;
  /** Mirrors and pulse devices that are bound to it. */
  viroza_count?: number;
  pulse_count?: number;
}

export const MY_STORES = ownResource(['my-stores'], fetchMyStores);
const reloadMyStores = () => markStale(MY_STORES);

export const useMyStores = (options?: { enabled: boolean }) => useResource(MY_STORES, options);

async function fetchMyStores(): Promise<StoreMembership[]> {
  const reply = await askStores<{ stores?: StoreMembership[] } | null>('store-members/mine');
  return Array.isArray(reply?.stores) ? reply.stores : [];
}

type CreateReply = { store?: { id?: string; store_name?: string }; reused?: boolean };

/** Makes the user the owner of a new store, or of the one that their phone number has already. */
export async function createMyStore(storeName: string) {
  const { store, reused } = await askStores<CreateReply>('store-members/create', {
    body: { store_name: storeName },
  });
  await reloadMyStores();
  return {
    store_id: store?.id ?? '',
    store_name: store?.store_name || storeName,
    reused: reused === true,
  };
}

/** A code with which one more person can join the store's staff. */
export async function createStoreInvite(storeId: string): Promise<string> {
  const { code } = await askStores<{ code: string }>('store-members/invite', { body: { store_id: storeId } });
  return code;
}

export async function joinStoreByCode(code: string): Promise<void> {
  await askStores('store-members/join', { body: { code } });
  await reloadMyStores();
}

const ROLE_LABEL: Record<string, string | undefined> = zh({ owner: '店主', manager: '店长', staff: '店员' });
export const roleLabel = (role: string) => entryIn(ROLE_LABEL, role) ?? role;
