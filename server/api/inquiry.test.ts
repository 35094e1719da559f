import { translate } from '@/i18n/translate';
import { isOwnContext } from '@/inquiry/context/inquiryContext';
import { voiceFindings } from '@/inquiry/listening/findingLines';
import type { WenDiagnosisResult } from '@/inquiry/listening/wenDiagnosisApi';

import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const contextFor = async (token?: string, lang = 'zh-CN') =>
  (await server.call('/inquiry/context', { token, headers: { 'x-lang': lang } })).reply.data;

test('an inquiry can begin for whoever has signed in, also before the first examination', async () => {
  expect(isOwnContext(await contextFor(await server.signIn(SAMPLE_USER.phone)))).toBe(true);
  const fresh = await contextFor(await server.signIn('13912345678'));
  expect(isOwnContext(fresh)).toBe(true);
  expect(fresh).toMatchObject({ profile: { birthInfo: null }, realtime: { jingQiShen: [] } });
  expect(isOwnContext(await contextFor())).toBe(false);
});

test('the weather and what a checkup measured are told in the words of the reader', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const told = async (lang: string) => {
    const { realtime, spacetime } = await contextFor(token, lang);
    return [realtime.checkup.summary, spacetime.weather.wind, spacetime.weather.aqi].join(' ');
  };
  expect(await told('zh-CN')).toMatch(/^心率 \d+ bpm、/);
  expect(await told('fr-FR')).toMatch(/^Fréquence cardiaque \d+ bpm, \P{Script=Han}+$/u);
});

test('a report is read by nobody but the person whom it is about', async () => {
  const owner = await server.signIn(SAMPLE_USER.phone);
  const { records } = (await server.call('/life-archive/inquiry-history', { token: owner })).reply.data;
  const path = `/inquiry/reports/${records[0].reportId}`;
  const { report } = (await server.call(path, { token: owner })).reply.data;
  expect(report.yinYang.yin + report.yinYang.yang).toBe(100);
  expect((await server.call(path, { token: await server.signIn('13912345678') })).status).toBe(404);
  expect((await server.call(path)).status).toBe(401);
});

test('no round repeats a question, and a choice and a voice say the same in every language', async () => {
  const token = await server.signIn('13912345678');
  const ask = async (path: string, lang: string, body: object) => {
    const headers = { 'content-type': 'application/json', 'x-lang': lang };
    const init = { method: 'POST', headers, body: JSON.stringify(body) };
    return (await server.call(path, { token, ...init })).reply.data;
  };
  const found = [];
  for (const lang of ['zh-CN', 'en-US']) {
    const first = await ask('/inquiry/questions', lang, { round: 1 });
    const answers = first.questions.map(({ text: q, options }: { text: string; options: string[] }) => ({
      q,
      a: options[1],
    }));
    // The app does not know what questions were about that it had prepared.
    const second = await ask('/inquiry/questions', lang, { round: 2, answers, covered: [] });
    expect(second.covered.filter((topic: string) => first.covered.includes(topic))).toEqual([]);
    const lines = ['肝胆湿热', '脾胃湿热'].flatMap((syndrome) =>
      voiceFindings({ syndrome } as WenDiagnosisResult, (text) => translate(text, lang)),
    );
    for (const told of [{ answers }, { voiceFindings: lines }]) {
      found.push((await ask('/inquiry/analyze', lang, told)).report.nineConstitutions);
    }
  }
  expect(found.slice(2)).toEqual(found.slice(0, 2));
});

test('out of nothing there is no report, and whoever complains of much is not in balance', async () => {
  const token = await server.signIn('13912345679');
  const analyse = (body: object) => {
    const headers = { 'content-type': 'application/json' };
    return server.call('/inquiry/analyze', { token, headers, method: 'POST', body: JSON.stringify(body) });
  };
  expect((await analyse({ findings: [], answers: [{ q: '睡得好吗', a: '不确定' }] })).status).toBe(422);
  const complaints = ['睡眠不好', '肩颈发紧', '肠胃不舒服', '压力大、烦躁'].map((a) => ({ q: '', a }));
  const { report } = (await analyse({ answers: complaints })).reply.data;
  expect(report.syndromeMain).not.toBe('气血平和');
  expect(report.nineConstitutions[0].name).not.toBe('平和质');
});

test('a photo that nobody has seen says so, and leaves the history when it is refused', async () => {
  const photograph = async (phone: string) => {
    const token = await server.signIn(phone);
    const body = new FormData();
    body.append('file', new File([Buffer.from('89504e470d0a1a0a', 'hex')], 'tongue.png'));
    body.append('mode', 'tongue');
    const { result } = (await server.call('/scan/recognize', { token, method: 'POST', body })).reply;
    expect(result.isUnseen).toBe(true);
    return { token, result };
  };
  expect((await photograph('13912345670')).result.tcm).toBeUndefined();

  const { token, result } = await photograph(SAMPLE_USER.phone);
  const newest = async () =>
    (await server.call('/scan/wang-history?part=tongue', { token })).reply.data.records[0].imageUrl;
  expect(await newest()).toContain(result.imageKey);
  await server.call(`/scan/wang-history/${result.imageKey}`, { token, method: 'DELETE' });
  expect(await newest()).not.toContain(result.imageKey);
});
