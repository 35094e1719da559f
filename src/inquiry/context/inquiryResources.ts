import { callServer } from '@/core/requests/callServer';
import { failureKindOf, type FailureKind } from '@/core/requests/failureKind';
import { ownResource } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

import type { StoredInquiry } from '../report/inquiryReport';

import { isOwnContext, type InquiryContext } from './inquiryContext';

const TIMEOUT_MS = 20_000;
/** The pauses after failed attempts. */
const WAITS_MS = [600, 1600];
const KEPT_MS = 6 * 3_600_000;

/** An answer without what is needed of it. */
class IncompleteReply extends Error {}

/** Who the user is, where and when they are, and how they have been. */
export const INQUIRY_CONTEXT = ownResource(
  ['inquiry-context'],
  async (): Promise<InquiryContext> => {
    const context = await callServer<unknown>('/inquiry/context', { timeoutMs: TIMEOUT_MS });
    if (!isOwnContext(context)) throw new IncompleteReply();
    return context;
  },
  { isKept: true, keptForMs: KEPT_MS, waitsMs: WAITS_MS },
);

/** The report of an earlier inquiry. */
export const inquiryReportOf = (reportId: string) =>
  ownResource(
    ['inquiry-report', reportId],
    async () => {
      const path = `/inquiry/reports/${encodeURIComponent(reportId)}`;
      const stored = await callServer<StoredInquiry | null>(path, { timeoutMs: TIMEOUT_MS });
      if (typeof stored?.report !== 'object') throw new IncompleteReply();
      return stored;
    },
    { waitsMs: WAITS_MS },
  );

const HINTS: Record<FailureKind, string> = zh({
  auth: '登录状态校验未完成或已过期，请重新调取档案',
  forbidden: '登录状态校验未完成或已过期，请重新调取档案',
  timeout: '档案服务响应超时，请检查网络后重试',
  network: '网络连接不稳定，请检查网络后重试',
  server: '档案服务暂忙，请稍后重试',
  client: '请求未被接受，请返回后重试',
  unknown: '档案调取失败，请重试',
});

/** What the user is told of a failed load. */
export const loadFailureHint = (error: Error): string =>
  error instanceof IncompleteReply ? zh('档案数据未完整返回，请重新调取') : HINTS[failureKindOf(error)];
