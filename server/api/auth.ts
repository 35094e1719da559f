import { AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';

export default {
  'GET /config': ({ origin }) => Response.json({ url: origin, anonKey: AUTH_PUBLIC_KEY }),

  /** The web version has no sign-in by code here, so none was issued. */
  'POST /qr-login'({ userId }) {
    return userId && refuse(400, '二维码无效或已过期');
  },
} satisfies Area;
