import { askStore } from './storeRequest';

const fetch = jest.fn();
beforeEach(() => {
  globalThis.fetch = fetch;
});

const replies = (status: number, body: object | string) =>
  fetch.mockResolvedValueOnce(
    new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }),
  );

test.each([
  { status: 200, body: { code: 0 }, code: 'SERVER', hint: '服务端返回格式异常，请联系管理员。' },
  { status: 200, body: { code: 1, msg: '库存不足' }, code: 'SERVER', hint: '库存不足' },
  { status: 502, body: '<html>', code: 'SERVER', hint: '服务暂时不可用，请稍后重试。' },
  { status: 404, body: { msg: 'no route' }, code: 'NOT_READY', hint: /尚未在当前环境上线/ },
  {
    status: 429,
    body: { code: 'STORE_SMS_COOLDOWN', msg: '请 40 秒后再试' },
    code: 'BAD_REQUEST',
    hint: '请 40 秒后再试',
  },
  {
    status: 403,
    body: { code: 'STORE_DEVICE_NOT_BOUND', msg: 'not bound' },
    code: 'DEVICE_NOT_BOUND',
    hint: '本机尚未绑定到门店，请先用 APP 扫码绑定。',
  },
  {
    status: 409,
    body: { code: 'STORE_PHONE_EXISTS', msg: '已有门店' },
    code: 'CONFLICT',
    hint: '已有门店',
    serverCode: 'STORE_PHONE_EXISTS',
  },
])('$status $body tells the staff: $hint', async ({ status, body, code, hint, serverCode }) => {
  replies(status, body);
  const message = typeof hint === 'string' ? hint : expect.stringMatching(hint);
  await expect(askStore('/store-devices')).rejects.toMatchObject({ code, message, serverCode });
});

test('no network is told as such', async () => {
  fetch.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(askStore('/store-devices')).rejects.toMatchObject({
    code: 'NOT_READY',
    hint: '连不上门店服务，请检查网络后重试。',
  });
});
