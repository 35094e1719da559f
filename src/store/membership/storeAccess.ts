import { ownResource } from '@/core/requests/resource';

import { askStores } from './askStores';

/** Who and what can open the customers of a store. */
export interface StoreAccess {
  members: {
    user_id: string;
    name: string;
    /** The last digits of their number; empty without one. */
    phone_end: string;
    role: string;
    joined_at: string;
    is_self: boolean;
  }[];
  devices: {
    id: string;
    device_id: string;
    device_type: string;
    bound_at: string;
    /** Who let it in; without a name the store's own phone number did. */
    logins: { name: string; at: string }[];
  }[];
}

export const storeAccessOf = (storeId: string) =>
  ownResource(['store-access', storeId], () =>
    askStores<StoreAccess>(`store-members/stores/${encodeURIComponent(storeId)}/access`),
  );

type Place = { storeId: string };

export const dismissMember = ({ storeId, userId }: Place & { userId: string }) =>
  askStores('store-members/dismiss', { body: { store_id: storeId, user_id: userId } });

export const releaseDevice = ({ storeId, bindingId }: Place & { bindingId: string }) =>
  askStores('store-members/release', { body: { store_id: storeId, binding_id: bindingId } });
