import type { Area } from '../core/area';

/** Texts, "1" and "0": an app that is offline goes on with the last ones it read. */
const REMOTE_CONFIG = {
  MAINTENANCE_MODE: '0',
  SIGNUP_ENABLED: '1',
};

export default {
  'GET /config': () => REMOTE_CONFIG,
} satisfies Area;
