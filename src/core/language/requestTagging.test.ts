import { setRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { installLangHeader } from './requestTagging';

const sent = jest.fn(async (_input: RequestInfo | URL, _init?: RequestInit) => new Response());

beforeAll(() => {
  globalThis.fetch = sent;
  installLangHeader();
  installLangHeader();
  setRuntimeLanguage('fr-FR');
});
beforeEach(() => sent.mockClear());

const headersSent = () => Object.fromEntries(new Headers(sent.mock.calls[0][1]?.headers).entries());
const zone = { 'x-time-zone': Intl.DateTimeFormat().resolvedOptions().timeZone };

test.each([
  ['https://host/api/v1/home/now', true],
  ['https://host/API/v2?x=1', true],
  ['/api/x', true],
  ['https://host/api/v1beta', false],
  ['https://host/auth/v1/token', false],
])('%s carries the language: %s', async (url, isTagged) => {
  await fetch(url, { method: 'POST' });
  expect(sent).toHaveBeenCalledTimes(1);
  expect(sent.mock.calls[0][1]?.method).toBe('POST');
  expect(headersSent()).toEqual(isTagged ? { 'x-lang': 'fr-FR', ...zone } : {});
});

test('headers of the request and of the options arrive merged, whatever their case', async () => {
  const request = new Request('https://host/api/v1/x', {
    headers: { 'Content-Type': 'text/plain', 'x-anon-id': 'a' },
  });
  await fetch(request, { headers: [['content-type', 'application/json']] });
  expect(headersSent()).toEqual({
    'content-type': 'application/json',
    'x-anon-id': 'a',
    'x-lang': 'fr-FR',
    ...zone,
  });
});

test('a language that the caller named stays', async () => {
  await fetch('/api/v1/x', { headers: { 'X-Lang': 'ja-JP' } });
  expect(headersSent()).toEqual({ 'x-lang': 'ja-JP', ...zone });
});
