import { clearPersonalKv } from '@/core/storage/personalKv';

import { renewAnonId } from './anonId';

/** Lets nothing of a guest reach the next one: neither what the device keeps nor what the service keeps for them. */
export function forgetGuest(): Promise<void> {
  renewAnonId();
  return clearPersonalKv();
}
