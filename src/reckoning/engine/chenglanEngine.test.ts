import {
  analyzeFaceColor,
  analyzeTongueColor,
  askRules,
  bazi,
  liuchiNow,
  pulseModel,
  vitalIndex,
  wuyinHeal,
} from './chenglanEngine';

test.each([
  ['1990-06-15', '09:30', '庚午 壬午 辛亥 癸巳 马', '日主金 · 五行 火3 水3 金2 木0 土0 · 偏旺:火 偏弱:土'],
  ['2024-01-10', undefined, '癸卯 乙丑 癸酉  兔', '日主水 · 五行 木2 水2 土1 金1 火0 · 偏旺:木 偏弱:火'],
  ['2024-02-03', '', '癸卯 乙丑 丁酉  兔', expect.any(String)],
  ['2024-02-04', '23:30', '甲辰 丙寅 戊戌 壬子 龙', expect.any(String)],
])('a birth on %s at %s', (date, time, pillars, summary) => {
  const chart = bazi(date, time)!;
  const { year, month, day, hour, zodiac } = chart;
  expect([year, month, day, hour, zodiac].join(' ')).toBe(pillars);
  expect(chart.summary).toEqual(summary);
});

test('a day or time that does not exist has no chart', () => {
  expect([bazi('2024-02-30'), bazi('生日'), bazi('2024-02-29', '24:00')]).toEqual([null, null, null]);
});

test.each([
  [
    new Date(2026, 2, 1),
    '丙午年 · 水运太过 · 在泉左间（客气太阳寒水 / 主气厥阴风木）',
    '主客相临，注意温阳避寒',
  ],
  [
    new Date(2026, 0, 10),
    '丙午年 · 水运太过 · 在泉（客气阳明燥金 / 主气太阳寒水）',
    '主客相临，注意疏肝理气',
  ],
  [
    new Date(2021, 1, 1),
    '辛丑年 · 水运不及 · 在泉左间（客气厥阴风木 / 主气厥阴风木）',
    '天运相得，宜顺时养藏',
  ],
])('the qi of %s', (date, text, advice) => {
  expect(liuchiNow(date)).toMatchObject({ text, advice });
});

test.each([
  [{}, '平脉0.7 浮脉0.05 沉脉0.05 迟脉0.05', '平和 胃气充盈', 87],
  [{ rate: 100 }, '数脉0.85 浮脉0.05 沉脉0.05 迟脉0.05', '心 有热', 79],
  [{ rate: 50, tension: null }, '迟脉0.8 浮脉0.05 沉脉0.05 数脉0.05', '肾/心 阳虚寒象', 80],
  [{ strength: 0.9 }, '平脉0.7 洪脉0.46 实脉0.45 浮脉0.05', '平和 胃气充盈', 93],
  [{ tension: 0.9 }, '平脉0.7 弦脉0.59 紧脉0.3 浮脉0.05', '肝胆 气郁', 87],
  [{ rate: 80, regularity: 0.5 }, '平脉0.7 结脉0.4 浮脉0.05 沉脉0.05', '平和 胃气充盈', 77],
])('a pulse of %j', (measured, likeliest, organs, score) => {
  const { top, zangfu, score: found } = pulseModel(measured);
  expect(top.map(({ name, confidence }) => name + confidence).join(' ')).toBe(likeliest);
  expect([`${zangfu.primary} ${zangfu.secondary}`, found]).toEqual([organs, score]);
});

test('colours are read, and asked about in three questions at most', () => {
  expect(analyzeFaceColor(200, 150, 120)).toMatchObject({
    summary: '专属算法望色：面色萎黄、有光泽（待大模型合参复核）',
    hsl: { h: 23, s: 0.42, l: 0.63 },
    findings: { yellow: 0.7 },
  });
  const faces = [
    [235, 230, 225],
    [150, 170, 150],
    [50, 40, 35],
  ] as const;
  expect(faces.map(([r, g, b]) => analyzeFaceColor(r, g, b).color)).toEqual([
    '面色偏黄',
    '面色淡白',
    '面色晦暗（偏黑）',
  ]);
  const tongues = [
    [200, 80, 90],
    [200, 100, 100],
    [170, 110, 150],
  ] as const;
  expect(tongues.map((body) => analyzeTongueColor(body, [200, 170, 90]).zhi)).toEqual([
    '舌质红',
    '舌质淡红',
    '舌质紫暗',
  ]);
  expect(analyzeTongueColor([200, 80, 90], [200, 170, 90])).toMatchObject({
    tai: '苔厚腻微黄',
    findings: { red: 0.8, coatThick: 0.7, coatYellow: 0.6 },
  });
  expect(askRules({ red: 0.8, yellow: 0.7, pale: 0.8, dark: 0.7 })).toHaveLength(3);
  expect(askRules(null, { red: 0 })).toEqual(['最近睡眠、饮食、二便都还规律吗？']);
});

test.each([
  [{ hrv: 60, heartRate: 70, bloodOxygen: 98, stress: 30 }, [50, 97, 70, 72]],
  [{ hrv: 100 }, [100, null, 0, 50]],
  [{ hrv: 30, heartRate: 75, bloodOxygen: 95 }, [13, 83, 87, 61]],
  [{ heartRate: 70, bloodOxygen: 85 }, [null, 85, null, 85]],
  [{ hrv: 4, heartRate: 30, stress: 101 }, [null, null, null, null]],
])('the vital index of %j', (readings, scores) => {
  const { jing, qi, shen, overall, notes } = vitalIndex(readings);
  expect([jing, qi, shen, overall]).toEqual(scores);
  expect(notes).toHaveLength(scores.slice(0, 3).filter((score) => score !== null).length);
});

test('a tone is chosen by name, by constitution, or for the middle', () => {
  expect(wuyinHeal({ constitution: '阴虚' })).toMatchObject({
    title: '商音疗愈 · 金行养肺',
    prescription: '主音商（432Hz 基频）· 432Hz 调音 · 润肺降气 · 傍晚/悲忧时 · 每次 15 分钟，日 1-2 次',
    durationSec: 900,
  });
  const chosen = [wuyinHeal({ wuyin: '徵' }), wuyinHeal(), wuyinHeal({ wuyin: '变宫', tuning: 440 })];
  expect(chosen.map(({ wuyin, organ, tuningHz }) => wuyin + organ + tuningHz)).toEqual([
    '徵心528',
    '宫脾528',
    '变宫脾440',
  ]);
});
