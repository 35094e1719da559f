import type { Area } from '../core/area';

/** Texts, "1" and "0": an app that is offline goes on with the last ones it read. */
const REMOTE_CONFIG = {
  MAINTENANCE_MODE: '0',
  SIGNUP_ENABLED: '1',
  /** Whether anything is recognised in photos and scans; a service that says nothing of it does so. */
  READS_PHOTOS: '0',
  /** Whether genetic data count in what is judged and advised. */
  HEEDS_GENES: '0',
};

export default {
  'GET /config': () => REMOTE_CONFIG,
} satisfies Area;
