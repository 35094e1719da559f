import { API } from '@/core/config/deployment';

import { ServerError } from './callServer';
import { openEnvelope } from './envelope';
import { isOurs, signedExchange } from './signedExchange';

const TIMEOUT_MS = 60_000;

export interface ApiRequestOptions {
  /** Sent as "x-session", to our own API only. */
  sessionToken?: string;
  headers?: Record<string, string>;
}

/** Resolves to the whole reply, envelope included, or to null when it is empty or no JSON. */
export const api = {
  get: <T>(path: string, options?: ApiRequestOptions) => request<T>('GET', path, undefined, options),
  post: <T>(path: string, body: unknown = {}, options?: ApiRequestOptions) =>
    request<T>('POST', path, body, options),
  put: <T>(path: string, body: unknown = {}, options?: ApiRequestOptions) =>
    request<T>('PUT', path, body, options),
};

async function request<T>(
  method: string,
  path: string,
  body: unknown,
  options: ApiRequestOptions = {},
): Promise<T | null> {
  const url = path.startsWith('http') ? path : `${API}/${path.replace(/^\//, '')}`;
  const { sessionToken, headers } = options;
  const reply = await signedExchange(url, {
    method,
    headers: { ...headers, ...(sessionToken && isOurs(url) && { 'x-session': sessionToken }) },
    body,
    timeoutMs: TIMEOUT_MS,
  });
  const { isRefused, reason } = openEnvelope(reply);
  if (isRefused) throw new ServerError(reply.status, { reason: reason ?? `HTTP ${reply.status}` });
  return (reply.json ?? null) as T | null;
}
