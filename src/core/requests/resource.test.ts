import { setRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { queryClient } from './queryClient';
import { ownResource, prefetch, queryOf } from './resource';

afterEach(() => queryClient.clear());

test('what an earlier run kept in another language shows only when the service cannot be reached', async () => {
  const shown = () => queryClient.getQueryData(queryOf(NOTES, 'me').queryKey);
  const load = jest.fn().mockResolvedValueOnce('春日');
  const NOTES = ownResource(['notes'], load, { isKept: true });
  await prefetch(NOTES, 'me');
  queryClient.clear();
  setRuntimeLanguage('de-DE');

  let fail = (_error: Error) => {};
  load.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  const next = prefetch(NOTES, 'me');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(shown()).toBeUndefined();
  fail(new Error('offline'));
  await next;
  expect(shown()).toBe('春日');
});
