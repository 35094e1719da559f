import { setSession } from '@/store/account/storeLogin';
import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';
import { docToSummary } from '@/store/report/model/summary';

import { publishReport, signShotUrls } from './reportPublishing';

jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const fetch = jest.fn();
beforeEach(() => {
  globalThis.fetch = fetch.mockReset();
});

const [shot] = fullVisit.shots!;
const publication = {
  html: 'x'.repeat(200),
  customer: '沈知微',
  customerId: 'c1',
  summary: docToSummary(buildReportDoc(fullVisit), 0),
  shots: [{ ...shot, key: undefined }, ...Array.from({ length: 10 }, (_, i) => ({ ...shot, key: `k${i}` }))],
};
const reply = (status: number, body: object) => new Response(JSON.stringify(body), { status });

test('a report is sent with its store and the photos that the service keeps, once more when the network fails', async () => {
  await setSession({ session: 's', account: { id: '1', storeName: ' 明月堂 ' }, deviceId: 'mir_1', at: 0 });
  fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  fetch.mockResolvedValueOnce(reply(200, { token: 't', url: 'https://r.test/t' }));
  const result = await publishReport(publication);
  expect(result).toMatchObject({ url: 'https://r.test/t', ttlDays: 7 });
  expect(Date.parse(result.expireAt) - Date.now()).toBeGreaterThan(6.9 * 86_400_000);
  const [, { headers, body }] = fetch.mock.calls[1];
  expect(headers).toMatchObject({ 'x-store-session': 's' });
  const sent = JSON.parse(body);
  expect(sent).toMatchObject({ store: '明月堂', device_id: 'mir_1', customer_id: 'c1' });
  expect(sent.shots.map(({ key }: { key: string }) => key)).toEqual([...'012345678'].map((i) => `k${i}`));
});

test.each([
  [{ ...publication, html: 'x'.repeat(199) }, [], '报告内容为空，无法分享'],
  [{ ...publication, html: '报'.repeat(700_000) }, [], /^报告过大（20\d\dKB），超出 2MB 上限$/],
  [publication, [reply(503, {})], '服务端暂时不可用（503），请稍后重试'],
  [publication, [reply(400, { error: ' 缺少标题 ' })], '服务端返回 400：缺少标题'],
  [publication, [reply(200, {})], '服务端未返回分享链接'],
  [publication, ['offline', 'offline'], '网络连接失败，请确认镜面网络后重试（已自动重试 1 次）'],
])(
  'a failure is told to the staff, and only a silent service is asked again (%#)',
  async (given, replies, text) => {
    for (const next of replies) {
      if (typeof next === 'string') fetch.mockRejectedValueOnce(new TypeError(next));
      else fetch.mockResolvedValueOnce(next);
    }
    await expect(publishReport(given)).rejects.toThrow(text);
    expect(fetch).toHaveBeenCalledTimes(replies.length);
  },
);

test('photos are shown only over a safe connection, and those that have ended are told apart from a silence', async () => {
  const urls = { a: 'https://p.test/a', b: 'http://p.test/b' };
  fetch.mockResolvedValueOnce(reply(200, { urls, ended: ['c'] }));
  expect(await signShotUrls(['a', 'b', 'c'])).toEqual({ urls: { a: urls.a }, ended: ['c'] });
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  expect(await signShotUrls(['a'])).toEqual({ urls: {}, ended: [] });
});
