import { markStale } from '@/core/requests/resource';
import { forgetTold } from '@/core/storage/personalKv';

import { actOnSafety } from '../safetyRequests';

/** All data of the user, on the service and on this device. Resolves to what the service says of it. */
export async function deleteEverything(): Promise<string> {
  const message = await actOnSafety('delete-data');
  // With the rest goes the mark of the ring's wearer, so that the month it remembers is not sent again.
  await forgetTold();
  // Nothing that was loaded before is true any more.
  void markStale([]);
  return message;
}
