import { API } from '@/core/config/deployment';
import { signedExchange } from '@/core/requests/signedExchange';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { StoredInquiry } from '../report/inquiryReport';

import { INQUIRY_BOOTSTRAP, makeHttpError, unwrapApiData } from './loadWithRetry';

/** Whose copy of the session a request is made with, and what ends it. */
type Request = { token?: string; signal?: AbortSignal };

type Failures = { refused: string; incomplete: string };

/** What the service sends; a failure says by its status whether another attempt can help. */
async function fetchData(path: string, { token, signal }: Request, failures: Failures): Promise<unknown> {
  const { ok, status, json } = await signedExchange(`${API}${path}`, {
    headers: await identityHeaders(token),
    signal,
    timeoutMs: INQUIRY_BOOTSTRAP.timeoutMs,
  });
  if (!ok) throw makeHttpError(status, failures.refused);
  if (json === undefined) throw new Error('The reply is no JSON.');
  const data = unwrapApiData(json);
  if (data === null) throw makeHttpError(502, failures.incomplete);
  return data;
}

/** Who the user is, where and when they are, and how they have been. To be checked before use. */
export const fetchInquiryContext = (request: Request): Promise<unknown> =>
  fetchData('/inquiry/context', request, { refused: '档案服务返回异常', incomplete: '档案数据不完整' });

export async function fetchInquiryReport(reportId: string, request: Request): Promise<StoredInquiry> {
  const failures = { refused: '报告服务返回异常', incomplete: '报告数据不完整' };
  const stored = await fetchData(`/inquiry/reports/${encodeURIComponent(reportId)}`, request, failures);
  if (!(stored as Partial<StoredInquiry>).report) throw makeHttpError(502, failures.incomplete);
  return stored as StoredInquiry;
}
