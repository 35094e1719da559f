import { PEOPLE } from '../../household/people';
import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('two taps within a minute are a match for both, which strangers cannot see and a report ends', async () => {
  const [ann, ben, eve] = await Promise.all(
    [PEOPLE.zhixia.phone, PEOPLE.shenChuan.phone, '13900000031'].map((phone) => server.signIn(phone)),
  );
  const post = async (path: string, token: string, body = {}) =>
    server.call(`/heart/match/${path}`, { method: 'POST', body: JSON.stringify(body), token });
  const look = (matchId: string, token: string) => server.call(`/heart/match/result/${matchId}`, { token });

  expect((await post('tap', eve)).reply.error).toBe('need_birth');
  expect((await post('tap', ann)).reply.data).toMatchObject({ matched: false, ttlSeconds: 60 });
  const { matched, matchId } = (await post('tap', ben)).reply.data;
  expect(matched).toBe(true);
  expect((await post('tap', ann)).reply.data).toEqual({ matched, matchId });
  expect((await look(matchId, eve)).status).toBe(404);

  await post('accept', ann, { matchId });
  expect((await look(matchId, ben)).reply.data).toMatchObject({ myAccepted: false, bothAccepted: false });
  await post('accept', ben, { matchId });
  expect((await look(matchId, ann)).reply.data).toMatchObject({ myAccepted: true, bothAccepted: true });

  expect((await post('report', eve, { matchId })).status).toBe(404);
  expect((await post('report', ann, { matchId, reason: 'user_report' })).status).toBe(200);
  expect((await post('tap', ben)).reply.error).toBe('blocked');

  await post('tap', ann);
  await post('tap', ann);
  expect((await post('tap', ann)).reply.error).toBe('daily_limit');
});
