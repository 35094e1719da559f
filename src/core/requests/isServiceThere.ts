import { API } from '@/core/config/deployment';

import { exchange } from './exchange';

const TIMEOUT_MS = 5000;

/** Whether the service can be reached right now. */
export const isServiceThere = (): Promise<boolean> =>
  exchange(`${API}/app/config`, { timeoutMs: TIMEOUT_MS, cache: 'no-store' }).then(
    ({ status }) => status < 500,
    () => false,
  );
