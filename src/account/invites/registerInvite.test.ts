import { kv } from '@/core/storage/kv';

import { flushPendingRedeem, redeemRegisterInviteCode, verifyRegisterInviteCode } from './registerInvite';

jest.mock('@/core/session/authClient', () => ({
  getSupabase: () => ({
    auth: { getSession: async () => ({ data: { session: { access_token: 'token' } } }) },
  }),
}));

const KEY = 'register_invite_pending_v1';
const WAITING = JSON.stringify({ code: '澄岚问道', email: 'a@b.cn', at: 1 });

function serverAnswers(body: string | Error, status = 200) {
  const door = jest.fn(async () => {
    if (body instanceof Error) throw body;
    return new Response(body, { status });
  });
  globalThis.fetch = door as unknown as typeof fetch;
  return door;
}

test.each([
  ['redeemed', '{"code":0}', 200, null],
  ['already redeemed', '{"code":1}', 409, null],
  ['a server in trouble', '{"code":1}', 503, WAITING],
  ['a page that is no reply', '<html>', 404, WAITING],
  ['no connection', new Error('offline'), 0, WAITING],
])('the waiting code after: %s', async (_, body, status, left) => {
  await kv.set(KEY, WAITING);
  serverAnswers(body, status);
  await flushPendingRedeem();
  expect(await kv.get(KEY)).toBe(left);
});

test.each(['{"code":"澄岚问道","email":""}', '{"code', 'null'])('%s is dropped unasked', async (damaged) => {
  await kv.set(KEY, damaged);
  const door = serverAnswers('{"code":0}');
  await flushPendingRedeem();
  expect(await kv.get(KEY)).toBeNull();
  expect(door).not.toHaveBeenCalled();
});

test('a code that cannot be redeemed waits for the next sign-in', async () => {
  serverAnswers(new Error('offline'));
  expect(await redeemRegisterInviteCode(' 澄岚问道 ', 'a@b.cn')).toEqual({
    ok: false,
    message: '网络异常，邀请码暂未核销',
  });
  expect(JSON.parse((await kv.get(KEY))!)).toMatchObject({ code: '澄岚问道', email: 'a@b.cn' });
});

test.each([
  [{ code: 0, data: { reason: 'NOT_RELEASED' } }, /^邀请码尚未到发放时间$/],
  [{ code: 0, data: { reason: 'NOT_RELEASED', releaseAt: '2027-01-01T08:00:00Z' } }, /（2027.+ 后可用）$/],
  [{ code: 1, data: { reason: 'NOT_RELEASED' }, message: '服务器的话' }, /^服务器的话$/],
  [{ code: 1 }, /^邀请码不可用$/],
])('a refused code says why: %j', async (reply, text) => {
  serverAnswers(JSON.stringify(reply));
  expect(await verifyRegisterInviteCode('澄岚问道')).toEqual({
    valid: false,
    message: expect.stringMatching(text),
  });
});
