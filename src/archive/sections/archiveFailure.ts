import { entryIn } from '@/almanac/entryIn';
import { zh } from '@/i18n/zh';

/** Why a part of the archive could not be loaded. */
export type ArchiveFailureKind = 'auth' | 'timeout' | 'network' | 'server' | 'unknown';

/** The waits before each automatic retry: as many as there are waits. */
export const ARCHIVE_RETRY_DELAYS_MS: readonly number[] = [600, 1600];

/** What is known of a failed load: the reply's status and code, 0 where none came, and its words. */
export type ArchiveLoadError = { message?: string; name?: string; status?: unknown; code?: unknown };

const SIGNED_OUT = /登录已过期|重新登录|sessionexpired|unauthorized|未登录/;
const LATE = /超时|timeout|timed out/;

export function classifyArchiveFailure(failure: ArchiveLoadError): ArchiveFailureKind {
  const message = (failure.message ?? '').toLowerCase();
  const numbers = [failure.status, failure.code].map((value) => (typeof value === 'number' ? value : 0));
  if (SIGNED_OUT.test(message) || numbers.includes(401)) return 'auth';
  if (failure.name === 'ApiTimeoutError' || LATE.test(message)) return 'timeout';
  if (numbers.every((value) => value === 0)) return 'network';
  return numbers.some((value) => value >= 500) ? 'server' : 'unknown';
}

/** Whether it may be over in a moment. */
export const isRetryableArchiveFailure = (kind: ArchiveFailureKind): boolean =>
  kind === 'network' || kind === 'timeout' || kind === 'server';

const TEXTS: Partial<Record<ArchiveFailureKind, string>> = zh({
  auth: '登录状态已失效，请重新登录后再试',
  timeout: '档案服务响应超时，正在自动重试',
  server: '档案服务暂时不可用，正在自动重试',
  network: '网络连接不稳定，正在自动重试',
});

export const archiveFailureTextKey = (kind?: string): string =>
  entryIn(TEXTS as Record<string, string | undefined>, kind) ?? zh('档案数据加载失败，请稍后重试');
