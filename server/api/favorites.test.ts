import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
afterAll(() => server.remove());

const ask = async (method: string, path: string, body?: object) =>
  (await server.call(path, { method, token, body: body && JSON.stringify(body) })).reply.data;

test('a saved conversation outlives its original, and grows when it is saved again', async () => {
  const said = (content: string) => [{ role: 'user', content }];
  const { conversationId } = await ask('POST', '/chat/persist-quick', {
    title: '今日运气',
    messages: said('今日运气如何'),
  });
  const save = () => ask('POST', '/favorites', { type: 'chat', conversationId });
  const { id, existed } = await save();
  expect(existed).toBe(false);
  await ask('POST', '/chat/persist-quick', { conversationId, title: '今日运气', messages: said('明日呢') });
  expect(await save()).toEqual({ id, existed: true });
  expect(await ask('GET', `/favorites/${id}`)).toMatchObject({ conversationId });

  await ask('DELETE', `/chat/${conversationId}`);
  const kept = await ask('GET', `/favorites/${id}`);
  expect(kept.messages.map(({ content }: { content: string }) => content)).toEqual([
    '今日运气如何',
    '明日呢',
  ]);
  // There is nothing left to go on with.
  expect(kept.conversationId).toBeUndefined();
});
