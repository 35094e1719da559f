import { API } from '@/core/config/deployment';
import { identityHeaders } from '@/core/session/identityHeaders';

export interface CallOptions {
  /** GET without a body and POST with one, unless named. */
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Appended to the path, encoded; what is undefined stays out. */
  query?: Record<string, string | number | boolean | undefined>;
  /** A form, or anything that JSON can hold. */
  body?: unknown;
  /** Sends this access token alone instead of the identity headers. */
  session?: string;
  headers?: Record<string, string>;
  timeoutMs?: number;
  signal?: AbortSignal;
}

const TIMEOUT_MS = 60_000;
const UPLOAD_TIMEOUT_MS = 300_000;

/** A call that the server refused or that never reached it. */
export class ServerError extends Error {
  override name = 'ServerError';
  /** The HTTP status; 0 when there was no reply. */
  readonly status: number;
  /** The reply's own code, where it had one. */
  readonly code: unknown;
  /** What can be told to the user: the server's text, or that the network failed. */
  readonly reason: string | undefined;

  constructor(status: number, details: { code?: unknown; reason?: string; cause?: unknown } = {}) {
    super(details.reason ?? `请求失败（${status}）`, { cause: details.cause });
    this.status = status;
    this.code = details.code;
    this.reason = details.reason;
  }
}

/** Whether the server said no; else it was not reached. */
export const isRefused = (error: unknown): error is ServerError =>
  error instanceof ServerError && error.status > 0;

/** The reason of a failed call in words for the user, or the screen's own `fallback`. */
export function reasonOf(error: unknown, fallback: string): string {
  return (error instanceof ServerError && error.reason) || fallback;
}

/**
 * Calls our REST API: `path` is the part below its base. Resolves to the reply's `data`, or to the whole reply where
 * it has none; rejects with a `ServerError`, or with the abort when the caller's `signal` ended the call.
 */
export async function callServer<T>(path: string, options: CallOptions = {}): Promise<T> {
  const { body, session } = options;
  const isForm = body instanceof FormData;
  const isJson = body !== undefined && !isForm;
  const { status, text } = await exchange(urlOf(path, options.query), options, {
    method: options.method ?? (body === undefined ? 'GET' : 'POST'),
    headers: {
      ...(session === undefined ? await identityHeaders() : { 'x-session': session }),
      ...(isJson && { 'Content-Type': 'application/json' }),
      ...options.headers,
    },
    body: isJson ? JSON.stringify(body) : (body as FormData | undefined),
  });
  return unwrap(status, text) as T;
}

function urlOf(path: string, query: CallOptions['query'] = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value!)}`);
  const url = `${API}/${path.replace(/^\//, '')}`;
  return pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
}

/** Sends a request and reads its whole reply within the time limit. */
async function exchange(url: string, { body, signal, timeoutMs }: CallOptions, init: RequestInit) {
  const limit = AbortSignal.timeout(timeoutMs ?? (body instanceof FormData ? UPLOAD_TIMEOUT_MS : TIMEOUT_MS));
  try {
    const response = await fetch(url, { ...init, signal: signal ? AbortSignal.any([signal, limit]) : limit });
    return { status: response.status, text: await response.text() };
  } catch (cause) {
    if (signal?.aborted) throw cause;
    const reason = limit.aborted ? '请求超时，请检查网络后重试' : '网络连接失败，请检查网络后重试';
    throw new ServerError(0, { reason, cause });
  }
}

/** An HTTP failure, a code other than 0 and `success: false` are all the same refusal. */
function unwrap(status: number, text: string): unknown {
  const reply = parse(text);
  const envelope = (reply && typeof reply === 'object' ? reply : {}) as Record<string, unknown>;
  const { code, success } = envelope;
  const isUnreadable = text !== '' && reply === undefined;
  const isRefused = (typeof code === 'number' && code !== 0) || success === false;
  if (status < 200 || status > 299 || isRefused || isUnreadable) {
    throw new ServerError(status, { code, reason: textOf(envelope) });
  }
  return 'data' in envelope ? envelope.data : reply;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function textOf({ msg, message, error }: Record<string, unknown>): string | undefined {
  const nested = (error as { message?: unknown } | null | undefined)?.message;
  return [msg, message, error, nested].find(
    (text): text is string => typeof text === 'string' && text !== '',
  );
}
