import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
afterAll(() => server.remove());

const ask = async (path: string, body?: object, as: string | undefined = token) =>
  server.call(path, { token: as, ...(body && { method: 'POST', body: JSON.stringify(body) }) });

test('a track is made to order, heard in pieces, listed for its owner and shared', async () => {
  const wish = { scene: 'sleep', durationSec: 30, instrument: '古琴', style: 'zen', secondary: '金' };
  const { data: track } = (await ask('/healing-music/generate', wish)).reply;
  expect(track).toMatchObject({ tone: { note: '羽' }, secondaryTone: { note: '商' }, durationSec: 30 });
  expect(track.id).toEqual(expect.any(Number));
  expect((await ask('/healing-music/generate', wish)).reply.data.id).toBe(track.id);

  const piece = await fetch(track.url, { headers: { range: 'bytes=0-3' } });
  expect([piece.status, await piece.text()]).toEqual([206, 'RIFF']);

  const { tracks } = (await ask('/healing-music/tracks')).reply.data;
  expect(tracks.filter(({ id }: { id: number }) => id === track.id)).toHaveLength(1);
  expect(tracks[0]).toMatchObject({ id: track.id, instrumentLabel: '古琴', tuning: 432 });
  const stranger = await server.signIn('13900000021');
  expect((await ask('/healing-music/tracks', undefined, stranger)).reply.data.tracks).toEqual([]);
  expect((await ask('/creation-share/music', { trackId: track.id }, stranger)).status).toBe(404);
  expect((await ask('/creation-share/music', { trackId: track.id })).status).toBe(200);
});

test('symptoms count in the language in which they were shown', async () => {
  const lang = { 'x-lang': 'en-US', 'x-anon-id': 'guest-0001' };
  const call = (path: string, body?: object) =>
    server.call(path, { headers: lang, ...(body && { method: 'POST', body: JSON.stringify(body) }) });
  const { symptomGroups } = (await call('/healing-music/scenes')).reply.data;
  const lungs = symptomGroups.find(({ element }: { element: string }) => element === '金');
  expect(lungs.items[0]).toMatch(/^[\x20-\x7e’]+$/);
  const { data } = (await call('/healing-music/diagnose', { symptoms: lungs.items })).reply;
  expect(data.primary).toMatchObject({ note: '商', element: '金' });
  expect((await server.call('/healing-music/prescriptions')).status).toBe(401);
});

test('a blend keeps within what is safe, and a saved one is its owner’s', async () => {
  const mix = (drops: number[]) => {
    const oils = ['lavender', 'bergamot', 'ginger'];
    const selections = drops.map((count, place) => ({ oilId: oils[place], drops: count }));
    return ask('/aroma/custom-blend', { selections, baseOil: 'jojoba', purpose: '睡前安神' });
  };
  expect((await mix([6, 6, 4])).status).toBe(400);
  expect((await mix([2])).status).toBe(400);
  const { blend } = (await mix([3, 2])).reply.data;
  expect(blend).toMatchObject({ element: '火', totalDrops: 5, baseOil: '荷荷巴油' });
  expect(blend.cautions[0]).toBe('含光敏成分，涂抹后 12 小时内避免日晒');
  expect(blend.method).toContain('涂');
  const strong = (await mix([4, 3])).reply.data.blend;
  expect(strong.cautions[0]).toBe('浓度高于 3%，只宜扩香，不要涂在皮肤上');
  expect(strong.method).not.toContain('涂');
  const selections = [
    { oilId: 'lavender', drops: 2 },
    { oilId: 'peppermint', drops: 1 },
  ];
  const cool = (await ask('/aroma/custom-blend', { selections, purpose: '伏案提神' })).reply.data.blend;
  expect(cool.method).not.toContain('涂');
  expect(cool.cautions).toContain('含薄荷，只宜扩香，不要涂在皮肤上');
  expect((await ask('/aroma/blend')).reply.data.blend.totalDrops).toBeLessThanOrEqual(6);
  const { formula } = (await ask('/aroma/formulas', { name: ' ', purposeType: 'scene', blend })).reply.data;
  expect(formula.name).toBe(blend.name);
  const inEnglish = await server.call('/aroma/formulas', { token, headers: { 'x-lang': 'en-US' } });
  expect(inEnglish.reply.data.formulas[0].blend.narrative).toMatch(/^Like .* Lavender comes first/);
  const remove = (as: string) =>
    server.call(`/aroma/formulas/${formula.id}`, { method: 'DELETE', token: as });
  expect((await remove(await server.signIn('13900000022'))).status).toBe(404);
  expect((await remove(token)).status).toBe(200);
});

test('shares earn points until the day has had its three, and who shares again counts once', async () => {
  const share = async (itemId: string) =>
    (await ask('/share-events', { feature: 'aroma', itemId, itemTitle: '方', channel: 'copy' })).reply.data;
  for (const remaining of [2, 1, 0]) {
    expect(await share('blend_a')).toEqual({ itemTotal: 1, zeri: { awarded: 10, remaining } });
  }
  expect(await share('blend_b')).toEqual({ itemTotal: 1, zeri: { awarded: 0, remaining: 0 } });
});
