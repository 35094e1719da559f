import { API } from '@/core/config/deployment';
import { identityHeaders } from '@/core/session/identityHeaders';
import { currentPerson } from '@/core/session/person';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { openEnvelope } from './envelope';
import { NoReplyError, type Reply } from './exchange';
import { createFormDataFile } from './formDataFile';
import { forgetOnceKey, onceKeyFor, type Once } from './onceKeys';
import { fieldsOf } from './replyFields';
import { mostMbOf } from './uploadLimits';
import { signedExchange } from './signedExchange';

export interface CallOptions {
  /** GET without a body and POST with one, unless named. */
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Appended to the path, encoded; what is undefined stays out. */
  query?: Record<string, string | number | boolean | undefined>;
  /** A form, or anything that JSON can hold. */
  body?: unknown;
  /** Sends this access token alone instead of the identity headers. */
  session?: string;
  /** Names the account and not the device. */
  isAccountOnly?: true;
  /** Sends nothing that tells who asks: for what is the same for everybody. */
  isAnonymous?: true;
  headers?: Record<string, string>;
  /**
   * For a POST that costs something, such as an order: it does not happen twice, even when the app was closed before the
   * answer came. Two calls with the same path and body are the same wish, or those with the same `form`.
   */
  once?: true | Omit<Once, 'path'>;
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
    super(details.reason ?? tpl(tg, '请求失败（{status}）', { status }), { cause: details.cause });
    this.status = status;
    this.code = details.code;
    this.reason = details.reason;
  }
}

/** Whether the server said no; else it was not reached. */
export const isRefused = (error: unknown): error is ServerError =>
  error instanceof ServerError && error.status > 0;

/** Whether there is no such thing, or the service has never heard of such things. */
export const isMissing = (error: unknown): error is ServerError => isRefused(error) && error.status === 404;

/** Whether it takes somebody who is signed in. */
export const takesLogin = (error: unknown): boolean => error instanceof ServerError && error.status === 401;

/** The reason of a failed call in words for the user, else the screen's own `fallback`, else what the status says. */
export function reasonOf(error: unknown, fallback = ''): string {
  if (!(error instanceof ServerError)) return fallback;
  return error.reason || fallback || error.message;
}

/**
 * Calls our REST API: `path` is the part below its base. Resolves to the reply's `data`, or to the whole reply where
 * it has none; rejects with a `ServerError`, or with the abort when the caller's `signal` ended the call.
 */
export async function callServer<T>(path: string, { once, ...options }: CallOptions = {}): Promise<T> {
  if (!once) return call<T>(path, options);
  const form = JSON.stringify([path, options.body]);
  const key = await onceKeyFor({ form, path, ...(once !== true && once) });
  const headers = { ...options.headers, 'idempotency-key': key };
  try {
    const answer = await call<T>(path, { method: 'POST', ...options, headers });
    await forgetOnceKey(key);
    return answer;
  } catch (error) {
    // A service that failed, or a page in its place, does not tell whether it was done.
    if (isRefused(error) && error.status >= 400 && error.status < 500) await forgetOnceKey(key);
    throw error;
  }
}

async function call<T>(path: string, options: CallOptions): Promise<T> {
  const { method, query, body, headers, signal, timeoutMs } = options;
  const request = {
    method,
    headers: { ...(await identityOf(options)), ...headers },
    body,
    signal,
    timeoutMs: timeoutMs ?? (body instanceof FormData ? UPLOAD_TIMEOUT_MS : TIMEOUT_MS),
  };
  const reply = await signedExchange(urlOf(path, query), request).catch((cause) => {
    throw cause instanceof NoReplyError ? new ServerError(0, { reason: cause.message, cause }) : cause;
  });
  const isRead = (method ?? (body === undefined ? 'GET' : 'POST')) === 'GET';
  // A yes without content answers a write, but no question.
  if (isRead && isBare(reply.json)) throw new ServerError(reply.status);
  return unwrap(reply) as T;
}

const isBare = (json: unknown) =>
  fieldsOf(json).code === 0 &&
  Object.keys(fieldsOf(json)).every((field) => ['code', 'success', 'msg', 'message'].includes(field));

async function identityOf(options: CallOptions): Promise<Record<string, string>> {
  const { session, isAccountOnly, isAnonymous } = options;
  if (isAnonymous) return {};
  if (session !== undefined) return { 'x-session': session };
  const asker = currentPerson();
  const { 'x-anon-id': device, ...account } = await identityHeaders();
  if (asker.id) asker.left.throwIfAborted();
  return isAccountOnly ? account : { ...account, 'x-anon-id': device };
}

/** A file on the device, or in the browser's memory. */
export type LocalFile = { uri: string; name: string; type: string };

/** Sends a file as the form's "file", with further fields beside it. */
export async function uploadTo<T>(
  path: string,
  { uri, name, type }: LocalFile,
  { fields = {}, ...options }: Omit<CallOptions, 'body'> & { fields?: Record<string, string> } = {},
): Promise<T> {
  const body = new FormData();
  for (const [field, value] of Object.entries(fields)) body.append(field, value);
  const part = await createFormDataFile(uri, name, type);
  const most = mostMbOf(type);
  // Nobody waits for minutes to learn that it was too much.
  if (part.size > most * 1024 * 1024) {
    throw new ServerError(413, { reason: tpl(tg, '请选择 {most} MB 以内的文件', { most }) });
  }
  body.append('file', part);
  return callServer<T>(path, { ...options, body });
}

function urlOf(path: string, query: CallOptions['query'] = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value!)}`);
  const url = `${API}/${path.replace(/^\//, '')}`;
  return pairs.length ? `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}` : url;
}

function unwrap(reply: Reply): unknown {
  const { status, text, json } = reply;
  const { isRefused: isRefusal, code, reason } = openEnvelope(reply);
  const isUnreadable = text !== '' && json === undefined;
  if (isRefusal || isUnreadable) throw new ServerError(status, { code, reason });
  const fields = fieldsOf(json);
  return 'data' in fields ? fields.data : json;
}
