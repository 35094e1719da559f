import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import type { AuthorizationGrant } from './grants';

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

type Ending = Pick<AuthorizationGrant, 'status' | 'expires_at'>;

export const isGrantActive = ({ status, expires_at }: Ending, now = Date.now()): boolean =>
  status === 'active' && (!expires_at || Date.parse(expires_at) >= now);

/** How much longer it holds, in the user's language. */
export function grantExpiryText({ status, expires_at }: Ending, now = Date.now()): string {
  if (status === 'revoked') return tg('已撤销');
  if (!expires_at) return tg('长期有效');
  const left = Date.parse(expires_at) - now;
  if (left <= 0) return tg('已过期');
  const days = Math.floor(left / DAY_MS);
  if (days >= 1) return tpl(tg, '剩余 {n} 天', { n: days });
  return tpl(tg, '剩余 {n} 小时', { n: Math.max(1, Math.floor(left / HOUR_MS)) });
}
