import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('what is told of a voice and of a smell becomes two records that know of one another', async () => {
  const token = await server.signIn('13900000021');
  const ask = async (path: string, body?: object) => {
    const init = body && { method: 'POST', body: JSON.stringify(body) };
    return (await server.call(`/wen-diagnosis${path}`, { token, ...init })).reply;
  };
  const dry = { emotion: '平静', coughType: '干咳', recording: { durationSec: 8, avgDb: -20 } };
  const { data: voice } = await ask('/voice-measure', dry);
  expect(voice).toMatchObject({ type: 'voice', dominantZangfu: '肺', fusion: { status: 'none' } });
  // One level without the other is none.
  expect(voice.feature.voiceQuality).toBe('未测得');

  expect(await ask('/smell-measure', { smellType: '' })).toMatchObject({ code: 1, error: '请选择气味类型' });
  const told = { smellType: '腥', intensity: 0.85, source: '痰液', onset: '新发', symptoms: ['痰浊清稀'] };
  const { data: smell } = await ask('/smell-measure', told);
  expect(smell).toMatchObject({ feature: { smellType: '腥' }, fusion: { status: '闻诊融合' } });

  await ask('/voice-measure', { emotion: '疲惫' });
  expect((await ask('/latest?type=smell')).data.id).toBe(smell.id);
  expect((await ask('/history?type=voice&limit=1')).data).toHaveLength(1);
  expect((await ask('/records?type=voice&offset=1&limit=1')).data).toMatchObject({
    list: [{ id: voice.id }],
    total: 2,
    hasMore: false,
  });

  const silence = { durationSec: 8, avgDb: -71.2, peakDb: -63 };
  const { data: unheard } = await ask('/voice-measure', { emotion: '平静', recording: silence });
  expect(unheard).toMatchObject({ syndrome: '气血平和', feature: { voiceQuality: '未测得' } });
});
