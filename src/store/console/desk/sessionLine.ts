import { sessionRemainMs } from '@/store/account/storeLogin';
import type { StoreSession } from '@/store/account/storeSession';
import { clockOf } from '@/almanac/calendarDays';

const HOUR_MS = 3_600_000;

/** How long a login still holds, in one sentence. */
export function sessionLine(session: StoreSession, now: Date): string {
  const remaining = sessionRemainMs(session, now.getTime());
  if (remaining === null) return '登录有效期未知（旧版本会话），到期后需重新登录';
  if (remaining <= 0) return '登录已到期，正在自动续期…';
  const end = new Date(now.getTime() + remaining);
  const hours = Math.floor(remaining / HOUR_MS);
  const amount = hours >= 1 ? `${hours} 小时` : `${Math.floor(remaining / 60_000)} 分钟`;
  return `登录有效至 ${clockOf(end)}（还剩 ${amount}），到期前自动续期`;
}
