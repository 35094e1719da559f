import { sendForm } from './sendForm';
import { untilAny } from './untilAny';

export interface ExchangeRequest {
  /** GET without a body and POST with one, unless named. */
  method?: string;
  headers?: Record<string, string>;
  /** A form, or anything that JSON can hold. */
  body?: unknown;
  /** The whole reply has to be there by then. */
  timeoutMs: number;
  signal?: AbortSignal;
  cache?: RequestCache;
  /** A wish of its own, also in the words of one that was never answered: a choice between several comes back. */
  isNewWish?: true;
}

export interface Reply {
  ok: boolean;
  status: number;
  text: string;
  /** What the text says as JSON; undefined where it is none. */
  json: unknown;
}

/** The service was not reached, or did not answer in time. */
export class NoReplyError extends Error {
  override name = 'NoReplyError';
  readonly isLate: boolean;

  constructor(isLate: boolean, cause: unknown) {
    super(isLate ? '请求超时，请检查网络后重试' : '网络连接失败，请检查网络后重试', { cause });
    this.isLate = isLate;
  }
}

/** Sends a request and reads its whole reply, whatever its status. Rejects with a `NoReplyError`, or with the caller's abort. */
export const exchange = (url: string, request: ExchangeRequest): Promise<Reply> =>
  transfer(url, request, async (response) => {
    const text = await response.text();
    return { ok: response.ok, status: response.status, text, json: parse(text) };
  });

/** The same for a reply that is more than a text: `read` takes what is wanted of it. */
export async function transfer<T>(
  url: string,
  { method, headers, body, timeoutMs, signal, cache }: ExchangeRequest,
  read: (response: Response) => Promise<T>,
): Promise<T> {
  const isForm = body instanceof FormData;
  const limit = AbortSignal.timeout(timeoutMs);
  try {
    return await untilAny([signal, limit], async (ended) => {
      const sent = {
        method: method ?? (body === undefined ? 'GET' : 'POST'),
        headers: {
          Accept: 'application/json',
          ...(body !== undefined && !isForm && { 'Content-Type': 'application/json' }),
          ...headers,
        },
        signal: ended,
        ...(cache && { cache }),
      };
      const response = await (isForm
        ? sendForm(url, { ...sent, body })
        : fetch(url, { ...sent, body: JSON.stringify(body) }));
      return read(response);
    });
  } catch (cause) {
    // The phone's own fetch forgets why.
    if (signal?.aborted) throw signal.reason ?? cause;
    throw new NoReplyError(limit.aborted, cause);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
