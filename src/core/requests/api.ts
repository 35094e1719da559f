import { API } from '@/core/config/deployment';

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
  const headers = new Headers({ Accept: 'application/json', ...options.headers });
  if (body !== undefined) headers.set('Content-Type', 'application/json');
  if (options.sessionToken && isOurs(url)) headers.set('x-session', options.sessionToken);

  const response = await fetch(url, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const reply = parse(await response.text());
  if (!response.ok) {
    const { error, message } = (reply ?? {}) as { error?: unknown; message?: unknown };
    throw new Error(String(error ?? message ?? '') || `HTTP ${response.status}`);
  }
  return reply as T | null;
}

const isOurs = (url: string) => new URL(url).origin === new URL(API).origin;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
