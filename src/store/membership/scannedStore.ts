import { isMissing } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

import { askStores } from './askStores';

export type ScannedStore = { store_id: string; store_name: string };

/** The store of a scanned code, by the service's word and not by the code's; null when there is none. */
export const scannedStore = (id: string) =>
  openResource(['scanned-store', id], async (): Promise<ScannedStore | null> => {
    try {
      return await askStores<ScannedStore>(`store-members/stores/${encodeURIComponent(id)}`);
    } catch (error) {
      if (isMissing(error) && error.code) return null;
      throw error;
    }
  });
