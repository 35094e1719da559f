import { ServerError } from '@/core/requests/callServer';

import { inspectVirozaTicket, parseVirozaTicket } from './mirrorTickets';
import { parseStoreQr } from './storeBindings';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));

test.each([
  ['clmirror:v1:0123456789abcdef ', '0123456789ABCDEF'],
  ['clmirror:v1:0123456789abcde', null],
  ['clmirror:v1:0123456789abcdefg', null],
  ['https://a.example/clmirror:v1:0123456789abcdef', null],
])('the ticket in "%s"', (text, id) => expect(parseVirozaTicket(text)).toBe(id));

test.each([
  ['澄岚门店绑定: s1 | 澄岚堂 |x', { storeId: 's1', storeName: '澄岚堂' }],
  ['澄岚门店绑定:s1|', { storeId: 's1' }],
  ['澄岚门店绑定:|澄岚堂', null],
])('the store in "%s"', (text, store) => expect(parseStoreQr(text)).toEqual(store));

test.each([
  [new Response('', { status: 404 }), '（接口未部署）'],
  [Response.json({ code: 4, msg: '二维码已失效' }, { status: 404 }), '二维码已失效'],
  [Response.json({ code: 0, data: { status: 'expired' } }), '二维码已失效'],
  [new TypeError('offline'), '网络不可达'],
])('%o is told in words', async (answer, words) => {
  globalThis.fetch = async () => {
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const failure = await inspectVirozaTicket('x').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(ServerError);
  expect((failure as Error).message).toContain(words);
});
