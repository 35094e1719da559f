import { openWebAddress } from '@/core/navigation/addresses';
import { callServer } from '@/core/requests/callServer';

import { detectBuyIntent, executeBuyIntent } from './buyIntent';
import { detectPlayIntent, refusesMusic } from './detectPlayIntent';
import { executePlayIntent, keywordToScene } from './playIntent';

jest.mock('@/core/requests/callServer', () => ({ callServer: jest.fn() }));
jest.mock('@/core/navigation/addresses', () => ({ openWebAddress: jest.fn() }));
const server = jest.mocked(callServer);

test.each([
  ['播放', undefined],
  ['来点水果', undefined],
  ['放一首《晴天》', undefined],
  ['来首歌', { keyword: '', platform: 'any' }],
  ['我想听梁祝', { keyword: '梁祝', platform: 'any', classicTitle: '梁祝' }],
  ['放点轻松的音乐', { keyword: '轻松的', platform: 'any' }],
  ['停止播放音乐', undefined],
  ['别放歌了', undefined],
  ['不要听梁祝', undefined],
  ['关掉音乐', undefined],
  ['别放这首了，放首欢快的歌', { keyword: '欢快的', platform: 'any' }],
  ['放首特别放松的歌', { keyword: '特别放松的', platform: 'any' }],
  ['用qq音乐放一首《晴天》', { keyword: '晴天', platform: 'qq' }],
])('%s asks for music as %j', (text, intent) => {
  expect(detectPlayIntent(text)).toEqual(intent);
});

test.each([
  ['推荐一款助眠的茶', '助眠的茶'],
  ['帮我买点东西', ''],
  ['买「艾草贴」', undefined],
  ['我买的茶想退货', undefined],
  ['上周买的艾灸贴怎么用', undefined],
  ['介绍一下气虚体质怎么调理', undefined],
  ['推荐几款适合老人买的保健食品', '适合老人买的保健食品'],
  ['想买点退休后喝的茶', '退休后喝的茶'],
  ['买"艾草膏"吧', '艾草膏'],
  ['想买几个好用的香薰，送人', '好用的香薰'],
])('%s asks for the goods %j', (text, keyword) => {
  expect(detectBuyIntent(text)?.keyword).toBe(keyword);
});

test('whoever wants silence gets it, and whoever speaks of something else keeps the music', () => {
  expect(['停止播放音乐', '把音乐关了', '别听他的', '别放这首了，放首欢快的歌'].map(refusesMusic)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('a track is made and played', async () => {
  server.mockResolvedValueOnce({ id: '1', url: 'u', tone: { note: '宫' } });
  const play = jest.fn();
  const result = await executePlayIntent({ keyword: '', platform: 'any' }, play);
  expect(play).toHaveBeenCalledWith({
    id: '1',
    url: 'u',
    title: '五行 · 宫音',
    subtitle: '澄岚五行音疗 · 古筝 · 432Hz',
  });
  expect(result).toMatchObject({ ok: true, message: expect.stringContaining('《疗愈音轨》') });
  expect(['高山流水', '助眠', '随便'].map(keywordToScene)).toEqual(['classic', 'peaceful', 'peaceful']);
});

test('without a track only a music service that was named can help', async () => {
  server.mockRejectedValue(new Error());
  const play = jest.fn();
  expect(await executePlayIntent({ keyword: '晴天', platform: 'any' }, play)).toMatchObject({ ok: false });
  expect(await executePlayIntent({ keyword: '晴天', platform: 'qq' }, play)).toMatchObject({ ok: true });
  expect(openWebAddress).toHaveBeenCalledWith('https://y.qq.com/n/ryqq/search?w=%E6%99%B4%E5%A4%A9');
});

test('goods are told with price and reason, those without a name are not', async () => {
  server.mockResolvedValueOnce({
    products: [
      { id: 1, name: '陈皮茶', price: 12.5, match_reasons: ['健脾', '祛湿'] },
      { id: 2, price: 1 },
      { id: 3, name: '艾条', price: 0 },
      { id: 4, name: '第四件' },
    ],
  });
  const { message } = await executeBuyIntent({ keyword: '' });
  expect(message.split('\n').slice(0, 3)).toEqual([
    '按你的五行气质，为你甄选 2 件澄岚优品：',
    '1. 陈皮茶 ¥12.50 — 健脾；祛湿',
    '2. 艾条',
  ]);
});
