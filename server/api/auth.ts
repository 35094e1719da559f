import { AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import type { Area } from '../core/area';

export default {
  'GET /config': ({ origin }) => Response.json({ url: origin, anonKey: AUTH_PUBLIC_KEY }),
} satisfies Area;
