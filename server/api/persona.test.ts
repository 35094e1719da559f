import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const post = (body: object, token?: string) => ({ method: 'POST', body: JSON.stringify(body), token });

/** What a painting ends with. */
async function paint(path: string, request: object, token: string) {
  const stream = await fetch(`${server.url}/api/v1/persona/${path}`, {
    ...post(request),
    headers: { 'x-session': token },
  });
  const events = (await stream.text()).split('\n\n').filter((frame) => frame.includes('{'));
  return JSON.parse(events.at(-1)!.slice('data: '.length));
}

test('a figure is painted, worn and shown, and is out of reach for others', async () => {
  const [token, stranger] = [await server.signIn(SAMPLE_USER.phone), await server.signIn('13900000012')];
  const { image, missing } = await paint('generate', { style: 'dream', note: '披斗篷，站在雪里' }, token);
  expect(missing).toEqual(['披斗篷']);
  const wear = (as: string) => server.call('/persona/active', post({ id: image.id }, as));
  expect((await wear(stranger)).status).toBe(404);
  await wear(token);
  expect((await server.call('/persona/me', { token })).reply).toMatchObject({
    current: { id: image.id, isActive: true },
    gallery: [{ id: image.id }],
  });
  expect((await server.call('/persona/me', { token: stranger })).reply.needInquiry).toBe(true);
});

test('a story is painted, published once and hidden again, and is out of reach for others', async () => {
  const [token, stranger] = [await server.signIn(SAMPLE_USER.phone), await server.signIn('13900000011')];
  const [{ profileId }] = (await server.call('/persona/story/match', { token })).reply.people;
  const request = { partner: { profileId }, theme: 'tea', style: 'ink', note: '下着雨' };
  const { story } = await paint('story/generate', request, token);
  expect(story.panels).toHaveLength(4);
  expect((await fetch(story.coverUrl)).headers.get('content-type')).toBe('image/jpeg');

  const publish = (visibility: string, as = token) =>
    server.call(`/persona/story/${story.id}/publish`, post({ visibility }, as));
  expect((await publish('public', stranger)).status).toBe(404);
  const { postId } = (await publish('public')).reply;
  expect((await publish('public')).reply.postId).toBe(postId);
  const seenByOthers = async () =>
    (await server.client().from('zoderer_posts').select('topic, images').eq('id', postId)).data;
  expect(await seenByOthers()).toEqual([
    { topic: 'AI 漫画', images: expect.arrayContaining([story.coverUrl]) },
  ]);
  await publish('private');
  expect(await seenByOthers()).toEqual([]);

  await server.call(`/persona/story/${story.id}`, { method: 'DELETE', token });
  expect((await server.call('/persona/story', { token })).reply.items).toEqual([]);
  expect((await fetch(story.coverUrl)).ok).toBe(true);
  await server.call('/safety/delete-data', post({}, token));
  expect((await fetch(story.coverUrl)).status).toBe(404);
});
