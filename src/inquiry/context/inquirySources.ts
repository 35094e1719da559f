import { callServer, isRefused } from '@/core/requests/callServer';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { StoredInquiry } from '../report/inquiryReport';

import { INQUIRY_BOOTSTRAP, makeHttpError } from './loadWithRetry';

/** Whose copy of the session a request is made with, and what ends it. */
type Request = { token?: string; signal?: AbortSignal };

type Failures = { refused: string; incomplete: string };

/** What the service sends; a failure says by its status whether another attempt can help. */
async function fetchData<T extends object>(path: string, request: Request, failures: Failures): Promise<T> {
  const { token, signal } = request;
  const headers = await identityHeaders(token);
  const call = callServer<T | null>(path, { headers, signal, timeoutMs: INQUIRY_BOOTSTRAP.timeoutMs });
  const data = await call.catch((error: unknown) => {
    if (!isRefused(error)) throw error;
    throw error.status === 200
      ? makeHttpError(502, failures.incomplete)
      : makeHttpError(error.status, failures.refused);
  });
  return data ?? refuseWith(failures);
}

function refuseWith({ incomplete }: Failures): never {
  throw makeHttpError(502, incomplete);
}

/** Who the user is, where and when they are, and how they have been. To be checked before use. */
export const fetchInquiryContext = (request: Request): Promise<object> =>
  fetchData('/inquiry/context', request, { refused: '档案服务返回异常', incomplete: '档案数据不完整' });

export async function fetchInquiryReport(reportId: string, request: Request): Promise<StoredInquiry> {
  const failures = { refused: '报告服务返回异常', incomplete: '报告数据不完整' };
  const path = `/inquiry/reports/${encodeURIComponent(reportId)}`;
  const stored = await fetchData<StoredInquiry>(path, request, failures);
  return stored.report ? stored : refuseWith(failures);
}
