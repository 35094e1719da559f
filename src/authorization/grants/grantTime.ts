import { tpl } from '@/i18n/tpl';

import type { AuthorizationGrant } from './grants';

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

type Ending = Pick<AuthorizationGrant, 'status' | 'expires_at'>;

export const isGrantActive = ({ status, expires_at }: Ending, now = Date.now()): boolean =>
  status === 'active' && (!expires_at || Date.parse(expires_at) >= now);

/** How much longer it holds. */
export function grantExpiryText(
  t: (text: string) => string,
  { status, expires_at }: Ending,
  now = Date.now(),
): string {
  if (status === 'revoked') return t('已撤销');
  if (status === 'waiting') return t('等孩子的家人同意');
  if (!expires_at) return t('长期有效');
  const left = Date.parse(expires_at) - now;
  if (left <= 0) return t('已过期');
  const days = Math.floor(left / DAY_MS);
  if (days >= 1) return tpl(t, '剩余 {n} 天', { n: days });
  return tpl(t, '剩余 {n} 小时', { n: Math.max(1, Math.floor(left / HOUR_MS)) });
}
