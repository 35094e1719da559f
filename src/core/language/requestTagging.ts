import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { initRuntimeLanguage } from './startUpLanguage';

type Fetch = typeof globalThis.fetch & { isLanguageTagged?: true };

/** Lets every request to the API tell the reader's language and whose day it is, also the first ones of a run. */
export function installLangHeader(): void {
  const send: Fetch | undefined = globalThis.fetch;
  if (!send || send.isLanguageTagged) return;
  const sendTagged: Fetch = async (input, init) => {
    await initRuntimeLanguage();
    if (!isApiUrl(urlOf(input))) return send(input, init);
    return send(input, { ...init, headers: taggedHeaders(input, init) });
  };
  sendTagged.isLanguageTagged = true;
  // Unlike an assignment this cannot throw: where `fetch` is locked, requests stay untagged.
  Reflect.set(globalThis, 'fetch', sendTagged);
}

function urlOf(input: RequestInfo | URL): string {
  if (typeof input === 'string') return input;
  return 'url' in input ? input.url : input.href;
}

const isApiUrl = (url: string) => /\/api\/v\d+([/?]|$)/i.test(url) || /^\/api\//i.test(url);

function taggedHeaders(input: RequestInfo | URL, init?: RequestInit): Headers {
  const headers = new Headers(typeof input === 'object' && 'headers' in input ? input.headers : undefined);
  new Headers(init?.headers).forEach((value, name) => headers.set(name, value));
  if (!headers.has('x-lang')) headers.set('x-lang', getRuntimeLanguage());
  if (!headers.has('x-time-zone')) headers.set('x-time-zone', deviceTimeZone());
  return headers;
}

installLangHeader();
void initRuntimeLanguage();
