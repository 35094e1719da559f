import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from './queryClient';
import { usePages, type Page } from './usePages';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

type Row = { id: string };
const rows = (...ids: string[]): Row[] => ids.map((id) => ({ id }));

afterEach(() => queryClient.clear());

test('pages join without doubles; a failed one is told and can be asked for again; none lands under another filter', async () => {
  const answers: Record<string, Page<Row> | undefined> = {
    'in 0': { items: rows('a', 'b'), hasMore: true },
    'out 0': { items: rows('x'), hasMore: false },
  };
  const load = jest.fn(async (name: string) => answers[name] ?? Promise.reject(new Error('offline')));
  const { result, rerender } = await renderHook(
    ({ kind }: { kind: string }) =>
      usePages<Row>({
        key: ['ledger', kind],
        isOwn: false,
        idOf: ({ id }) => id,
        load: (page) => load(`${kind} ${page}`),
      }),
    { initialProps: { kind: 'in' } },
  );
  const shown = () => result.current.data?.map(({ id }) => id).join('');
  await waitFor(() => expect(shown()).toBe('ab'));

  await act(async () => result.current.loadMore());
  await waitFor(() => expect(result.current.hasMoreFailed).toBe(true));
  expect(shown()).toBe('ab');

  answers['in 1'] = { items: rows('b', 'c'), hasMore: false };
  await act(async () => result.current.loadMore());
  await waitFor(() => expect(shown()).toBe('abc'));
  expect(result.current.hasMore).toBe(false);

  await rerender({ kind: 'out' });
  await waitFor(() => expect(shown()).toBe('x'));

  await rerender({ kind: 'in' });
  load.mockClear();
  await act(() => result.current.reload());
  expect(load.mock.calls).toEqual([['in 0']]);
  await waitFor(() => expect(shown()).toBe('ab'));
});
