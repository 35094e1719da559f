import { SessionExpiredError } from '@/core/session/identityHeaders';

import { classifyFailure, loadWithRetry, makeHttpError } from './loadWithRetry';

it.each([
  [new SessionExpiredError(), 'auth'],
  [makeHttpError(403, ''), 'auth'],
  [makeHttpError(404, ''), 'client'],
  [makeHttpError(502, ''), 'server'],
  [new Error('请求超时，请检查网络后重试'), 'timeout'],
  [new SyntaxError('Unexpected token <'), 'network'],
  [{ status: 302, message: 'moved' }, 'unknown'],
])('takes %s for a failure of the kind %s', (error, kind) => {
  expect(classifyFailure(error)).toBe(kind);
});

const quick = { delaysMs: [0] };

it('tries again where that can help, and says how often it has tried', async () => {
  const load = jest.fn().mockRejectedValueOnce(makeHttpError(500, '')).mockResolvedValue('archive');
  expect(await loadWithRetry(load, quick)).toMatchObject({ data: 'archive', failure: null, attempts: 2 });

  const refused = jest.fn().mockRejectedValue(makeHttpError(404, ''));
  expect(await loadWithRetry(refused, quick)).toMatchObject({ failure: { kind: 'client' }, attempts: 1 });

  const incomplete = await loadWithRetry(async () => ({}), { ...quick, validate: () => false });
  expect(incomplete).toMatchObject({ data: null, failure: { kind: 'invalid', attempts: 3 } });
});

it('ends an attempt that takes too long, and all of them when nobody waits any more', async () => {
  const hang = (signal: AbortSignal) =>
    new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(new Error('ended'))));
  const late = await loadWithRetry(hang, { ...quick, attempts: 2, timeoutMs: 5 });
  expect(late).toMatchObject({ failure: { kind: 'timeout' }, attempts: 2 });

  const leaving = new AbortController();
  const left = loadWithRetry(hang, { ...quick, signal: leaving.signal });
  leaving.abort();
  expect(await left).toMatchObject({ failure: { kind: 'cancelled', retryable: false }, attempts: 1 });
});
