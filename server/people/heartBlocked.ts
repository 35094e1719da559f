import { SERVICE, type RecordStore } from '../core/records';

/** Who was reported meets nobody in 同频广场, until whoever runs the service has let them in again. Kept by their id. */
export const heartBlocked = (records: RecordStore) =>
  records.of(SERVICE).many<{ reason: string }>('heart-blocked');
