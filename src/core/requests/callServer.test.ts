import { File } from 'expo-file-system';

import { API } from '@/core/config/deployment';

import { api } from './api';
import { callServer, reasonOf, uploadTo } from './callServer';

jest.mock('expo-file-system', () => ({ File: jest.fn() }));
jest.mock('@/core/session/identityHeaders', () => ({
  identityHeaders: async () => ({ 'x-session': 'ann', 'x-anon-id': 'me', 'x-lang': 'zh-CN' }),
}));

const fetch = jest.fn();

beforeEach(() => {
  globalThis.fetch = fetch;
  fetch.mockReset();
});

const replies = (status: number, body: string) =>
  fetch.mockResolvedValue(new Response(body || null, { status }));

test.each([
  { status: 200, body: '{"code":0,"msg":"ok","data":{"id":1}}', result: { id: 1 } },
  { status: 200, body: '{"success":true,"data":[1]}', result: [1] },
  { status: 200, body: '{"code":0,"data":null}', result: null },
  { status: 200, body: '{"code":"WOOD","name":"木"}', result: { code: 'WOOD', name: '木' } },
  { status: 204, body: '', result: undefined },
])('$body is the answer $result', async ({ status, body, result }) => {
  replies(status, body);
  expect(await callServer('things')).toEqual(result);
});

test.each([
  { status: 200, body: '{"code":7,"msg":"额度用完了"}', error: { message: '额度用完了', code: 7 } },
  { status: 200, body: '{"code":1,"error":{"message":"图片太大"}}', error: { message: '图片太大', code: 1 } },
  {
    status: 200,
    body: '{"code":"USED_UP","msg":"额度用完了"}',
    error: { message: '额度用完了', code: 'USED_UP' },
  },
  { status: 200, body: '{"success":false,"message":"请先绑定"}', error: { message: '请先绑定' } },
  { status: 200, body: '{"code":0,"msg":"ok"}', error: { message: '请求失败（200）' } },
  { status: 401, body: '{"code":0,"data":{}}', error: { message: '请求失败（401）' } },
  { status: 502, body: '<html>Bad gateway</html>', error: { message: '请求失败（502）' } },
  { status: 200, body: '<html>Welcome to this hotel</html>', error: { message: '请求失败（200）' } },
])('$status $body is a refusal', async ({ status, body, error }) => {
  replies(status, body);
  await expect(callServer('things')).rejects.toMatchObject({ name: 'ServerError', status, ...error });
});

test('a screen tells the reason of a failure, else its own text, else the status', async () => {
  fetch.mockRejectedValue(new TypeError('Failed to fetch'));
  const offline = await callServer('things').catch((error) => error);
  expect(reasonOf(offline, '添加失败')).toBe('网络连接失败，请检查网络后重试');
  replies(500, '');
  const broken = await callServer('things').catch((error) => error);
  expect(reasonOf(broken, '添加失败')).toBe('添加失败');
  expect(reasonOf(broken)).toBe('请求失败（500）');
});

test('a file that is too large is not sent at all', async () => {
  jest.mocked(File).mockReturnValue({ size: 61 * 1024 * 1024 } as File);
  const film = { uri: 'file:///film.mp4', name: 'film.mp4', type: 'video/mp4' };
  await expect(uploadTo('upload', film)).rejects.toThrow('请选择 60 MB 以内的文件');
  expect(fetch).not.toHaveBeenCalled();
});

test('a call that takes too long ends; one that its caller ends rejects with the abort', async () => {
  fetch.mockImplementation(
    (_url, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => signal!.addEventListener('abort', () => reject(signal!.reason))),
  );
  await expect(callServer('slow', { timeoutMs: 10 })).rejects.toMatchObject({ status: 0, message: /超时/ });
  const controller = new AbortController();
  const call = callServer('slow', { signal: controller.signal });
  setTimeout(() => controller.abort());
  await expect(call).rejects.toMatchObject({ name: 'AbortError' });
});

test('the session token reaches our own API only', async () => {
  const sentTo = async (path: string) => {
    replies(200, '{}');
    await api.get(path, { sessionToken: 'secret' });
    const [url, { headers }] = fetch.mock.lastCall!;
    return [url, headers['x-session']];
  };
  expect(await sentTo('heart/summary')).toEqual([`${API}/heart/summary`, 'secret']);
  expect(await sentTo('https://example.com/api/v1/x')).toEqual(['https://example.com/api/v1/x', undefined]);
});

test.each([
  [404, '{"error":"没有这条记录"}', '没有这条记录'],
  [400, '{"error":null}', 'HTTP 400'],
  [200, '{"code":7,"msg":"额度用完了"}', '额度用完了'],
  [500, '', 'HTTP 500'],
])('the small client: %i %s fails with %s', async (status, body, message) => {
  replies(status, body);
  await expect(api.get('things')).rejects.toThrow(message);
});

test.each([
  [{}, ['x-anon-id', 'x-session']],
  [{ isAccountOnly: true }, ['x-session']],
  [{ session: 'other' }, ['x-session']],
  [{ isAnonymous: true }, []],
] as const)('%j names %j', async (options, names) => {
  replies(204, '');
  await callServer('things', options);
  const { headers } = fetch.mock.lastCall[1];
  expect(
    Object.keys(headers)
      .filter((name) => ['x-session', 'x-anon-id'].includes(name))
      .sort(),
  ).toEqual(names);
});

describe('a write whose answer got lost', () => {
  beforeEach(() => void jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
  afterEach(() => void jest.useRealTimers());
  const keys = () => fetch.mock.calls.map(([, { headers }]) => headers['idempotency-key']);
  const send = async (path: string, options: Parameters<typeof callServer>[1]) => {
    const sent = callServer(path, options).catch((error) => error);
    await jest.advanceTimersByTimeAsync(1000);
    return sent;
  };

  test('is known again by its key, until an answer came', async () => {
    const post = (title: string) => send('posts', { body: { title } });
    fetch.mockRejectedValue(new TypeError('Failed to fetch'));
    expect(await post('春')).toMatchObject({ status: 0 });
    fetch.mockImplementation(async () => new Response('{"data":1}'));
    expect([await post('夏'), await post('春'), await post('春')]).toEqual([1, 1, 1]);
    const [first, repeated, other, missed, later] = keys();
    expect([repeated, missed]).toEqual([first, first]);
    expect(new Set([first, other, later]).size).toBe(3);
  });

  test.each([
    { wish: ['safety/privacy', 'PUT', 'self'], since: ['safety/privacy', 'PUT', 'all'] },
    { wish: ['skills/42/enable', 'POST'], since: ['skills/42/disable', 'POST'] },
    { wish: ['favorites', 'POST', '7'], since: ['favorites/7', 'DELETE'] },
    {
      wish: ['persona/publish', 'POST', { id: 7, visibility: 'private' }],
      since: ['persona/publish', 'POST', { id: 7, visibility: 'public' }],
    },
  ])('$wish is a new wish after $since', async ({ wish, since }) => {
    const write = ([path, method, body]: unknown[]) =>
      send(path as string, { method: method as 'PUT', body });
    fetch.mockRejectedValue(new TypeError('Failed to fetch'));
    await write(wish);
    fetch.mockImplementation(async () => new Response('{"data":1}'));
    await write(since);
    await write(wish);
    expect(new Set(keys()).size).toBe(3);
  });

  test('what is wished for once happens once, whenever its answer comes, and then anew', async () => {
    const done = new Map<string, string>();
    let isHeard = false;
    fetch.mockImplementation(async (_url, { headers, body }) => {
      done.set(headers['idempotency-key'], body);
      if (!isHeard) throw new TypeError('Failed to fetch');
      return new Response('{"data":1}');
    });
    // Another way to pay makes no other order.
    const order = (tea: string, pay: string) =>
      send('orders', { body: { tea, pay }, once: { form: `order ${tea}` } });
    await Promise.all([order('green', 'card'), order('black', 'card')]);
    expect(fetch).toHaveBeenCalledTimes(4);
    isHeard = true;
    expect(await Promise.all([order('green', 'cash'), order('black', 'cash')])).toEqual([1, 1]);
    expect(done.size).toBe(2);
    await order('green', 'cash');
    expect(done.size).toBe(3);
  });
});
