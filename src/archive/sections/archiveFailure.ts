import { entryIn } from '@/almanac/entryIn';
import { failureKindOf, type FailureFacts } from '@/core/requests/failureKind';
import { zh } from '@/i18n/zh';

/** Why a part of the archive could not be loaded. */
export type ArchiveFailureKind = 'auth' | 'timeout' | 'network' | 'server' | 'unknown';

/** The waits before each automatic retry: as many as there are waits. */
export const ARCHIVE_RETRY_DELAYS_MS: readonly number[] = [600, 1600];

export function classifyArchiveFailure(failure: FailureFacts): ArchiveFailureKind {
  const kind = failureKindOf(failure);
  return kind === 'forbidden' || kind === 'client' ? 'unknown' : kind;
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
