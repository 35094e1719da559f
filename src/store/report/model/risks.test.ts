import { PROFILES } from '../content/profiles/profiles';
import { buildEcg, buildRhythms } from './heartGauges';
import { burdenOf, diseaseProbs, diseaseRisks, symptomProbs } from './risks';
import { assessSleep, parseSleepHours } from './sleep';

const burden = (points: number) => ({ points, known: 8, unknown: 0 });
const noRing = { hr: null, hrv: null, spo2: null, temp: null, sleep: '未采集' };

test('burden, risk levels and probabilities rise at their stated edges', () => {
  const tired = { ...noRing, hr: 90, hrv: 29, temp: 37.2 };
  expect(burdenOf(44, 23.9, noRing, 7)).toEqual({ points: 0, known: 5, unknown: 3 });
  expect(burdenOf(62, 29, null, null)).toMatchObject({ points: 4, known: 4 });
  expect(burdenOf(70, 26.5, null, null)).toMatchObject({ points: 2, known: 4 });
  expect(burdenOf(60, 28, tired, 8)).toEqual({ points: 8, known: 8, unknown: 0 });
  expect(burdenOf(undefined, null, null, null)).toEqual({ points: 0, known: 0, unknown: 8 });

  const heart = {
    profile: PROFILES['火'],
    gender: '女',
    hasInquiry: true,
    measured: true,
  };
  expect(diseaseProbs({ ...heart, burden: burden(4) }).map(({ name, p, level }) => [name, p, level])).toEqual(
    [
      ['冠心病', 70, '高风险'],
      ['动脉粥样硬化', 70, '高风险'],
      ['高血压', 58, '中风险'],
      ['肾结石', 46, '中风险'],
    ],
  );
  expect(
    diseaseProbs({ ...heart, burden: burden(0), hasInquiry: false }).map(({ name }) => name),
  ).not.toContain('肾结石');
});

test('a disease has one level wherever it is named', () => {
  for (const profile of Object.values(PROFILES))
    for (let points = 0; points <= 8; points++) {
      const grounds = { profile, gender: '女', burden: burden(points), hasInquiry: true, measured: true };
      const levels = diseaseRisks(grounds).map(({ name, level }) => [name, level]);
      expect(diseaseProbs(grounds).map(({ name, level }) => [name, level])).toEqual(levels);
    }
});

test('nobody is told of a risk that they cannot have at their age, as they are, or have already', () => {
  const names = (element: '木' | '火', person: { gender: string; age?: number; told?: string[] }) =>
    diseaseRisks({
      ...{ profile: PROFILES[element], burden: burden(2), hasInquiry: true, measured: true },
      ...person,
    }).map(({ name }) => name);
  expect(names('木', { gender: '女' })).toHaveLength(4);
  for (const person of [
    { gender: '男' },
    { gender: '女', age: 80 },
    { gender: '女', age: 30, told: ['怀孕'] },
  ]) {
    expect(names('木', person)).toEqual(['焦虑状态', '甲状腺结节']);
  }
  expect(names('火', { gender: '男', age: 25 })).toEqual(['高血压', '肾结石']);
  expect(names('火', { gender: '男', age: 60, told: ['血压高'] })).not.toContain('高血压');
});

test.each([
  ['7h30m', 7.5],
  ['45 m', 0.75],
  ['7.5', 7.5],
  ['未采集', null],
  ['', null],
])('reads %p of sleep as %p hours', (text, hours) => {
  expect(parseSleepHours(text)).toBe(hours);
});

test('sleep is only judged when its length is known', () => {
  const restless = { ...noRing, hr: 90, hrv: 25, temp: 37.3 };
  expect(assessSleep(null)).toMatchObject({ score: null, level: '未采集' });
  expect(assessSleep(restless)).toMatchObject({ score: null, level: '未采集' });
  expect(assessSleep({ ...restless, sleep: '6h' })).toMatchObject({ score: 14, level: '轻度失眠' });
  expect(symptomProbs({ sleep: 14, ring: restless, llm: null, bmi: null }).map(({ p }) => p)).toEqual([
    64, 50,
  ]);
});

test('gauges show what the ring gave and judge it', () => {
  const judged = (hr: number | null, hrv: number | null) =>
    buildEcg({ ...noRing, hr, hrv }).map(({ key, value, judgment }) => `${key} ${value} ${judgment}`);
  expect(judged(70, 45)).toEqual(['ans 47.8 正常', 'bal 0 平衡', 'stress 5.5 偏高', 'hr 70 正常']);
  expect(judged(90, 25)).toEqual(['ans 28.8 一般', 'bal 1.7 轻度活跃', 'stress 8.3 很高', 'hr 90 正常']);
  expect(judged(null, 45)).toEqual(['ans 47.8 正常']);
  const [, , , heart] = buildEcg({ ...noRing, hr: 108, hrv: 45 }, null, ['怀孕']);
  expect(heart).toMatchObject({ judgment: '正常', note: expect.stringContaining('孕期') });
});

test.each([
  ['结代', 104, ['中风险', '中风险']],
  ['不齐', 80, ['中风险', '中风险']],
  ['齐', 72, ['低风险', '低风险']],
  ['—', 72, ['未测', '未测']],
  ['齐', 104, ['建议做心电图', '建议做心电图']],
  ['—', 36, ['建议做心电图', '建议做心电图']],
])('a pulse that is %s at %i', (rhythm, rate, levels) => {
  const pulse = { rate, rhythm, shape: '—', depth: '—', left: '—', right: '—' };
  expect(buildRhythms(pulse).map(({ level }) => level)).toEqual(levels);
  const [{ note }] = buildEcg({ ...noRing, hr: 80 }, pulse);
  expect(note.includes('常见范围')).toBe(levels[0] !== '中风险');
});
