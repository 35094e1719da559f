import { exchange, NoReplyError } from '@/core/requests/exchange';

export class ReportFetchError extends Error {
  override name = 'ReportFetchError';
  /** The HTTP status; 0 when there was no reply. */
  readonly status: number;

  constructor(message: string, status: number, cause?: unknown) {
    super(message, { cause });
    this.status = status;
  }
}

/** Reads a report page of the service, to be printed here. It fails with a text for the staff. */
export async function fetchReportHtml(address: string, timeoutMs = 12_000): Promise<string> {
  const url = address.trim();
  if (!/^https?:\/\//i.test(url)) throw new ReportFetchError('报告地址不合法', 0);
  const { ok, status, text } = await exchange(url, { headers: { Accept: 'text/html' }, timeoutMs }).catch(
    (error) => {
      const isLate = error instanceof NoReplyError && error.isLate;
      throw new ReportFetchError(
        isLate ? '取报告超时，请检查网络' : `取报告失败：${error.message}`,
        0,
        error,
      );
    },
  );
  if (status === 404 || status === 410) throw new ReportFetchError('报告链接已失效', status);
  if (!ok) throw new ReportFetchError(`报告页返回 ${status}`, status);
  if (!/<html[\s>]|<!doctype/i.test(text)) {
    throw new ReportFetchError('报告页内容不是 HTML，无法转成 PDF', status);
  }
  return text;
}
