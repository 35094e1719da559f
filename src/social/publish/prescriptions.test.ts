import { aromaWords, musicWords } from './prescriptions';

test('prescriptions become words, also where the service leaves something out', () => {
  const calm = {
    scene: { label: '安神' },
    tone: { note: '羽' },
    bestTime: '亥时',
    suggestedMinutes: 15,
    reason: '助眠',
  };
  expect(musicWords([calm, {}, calm])).toBe(
    '【我的五音疗疾处方】\n🎵 五音疗疾 1：安神（主音·羽）\n建议时段：亥时 · 15 分钟\n助眠\n\n' +
      '🎵 五音疗疾 2：五音疗疾\n建议时段：— · 20 分钟\n',
  );
  expect(musicWords(undefined)).toBeNull();
  const items = [{ name: '薰衣草', role: '君', drops: 3 }, { name: '甜橙' }];
  expect(aromaWords({ formula: { items }, principle: '心神不宁' })).toBe(
    '【我的芳香养生方】\n今日芳香方：薰衣草（君） 3滴、甜橙\n辨证思路：心神不宁',
  );
});
