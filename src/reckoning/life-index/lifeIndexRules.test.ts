import { balanceOfTreasures } from '@/home/life/treasures';

import type { LifeIndexReport } from './lifeIndexReport';
import {
  axisOf,
  barHeight,
  changesOf,
  formatUpdatedAt,
  getShengKeRelation,
  relationKindOf,
  shortHour,
} from './lifeIndexRules';

const t = (text: string) => text;

test('two elements stand to each other alike from both sides', () => {
  expect(getShengKeRelation('木', '金')).toBe('金克木');
  expect(getShengKeRelation('金', '木')).toBe('金克木');
  expect(getShengKeRelation('木', '水')).toBe('水生木');
  expect(['比和', '金克木', '水生木', getShengKeRelation('风', '木')].map(relationKindOf)).toEqual([
    'same',
    'overcoming',
    'generating',
    'generating',
  ]);
});

test.each([
  [
    { jing: 70, qi: 70, shen: 70 },
    { score: 99, weakest: 'jing', isEven: true },
  ],
  [
    { jing: 80, qi: 74, shen: 78 },
    { score: 91, weakest: 'qi', isEven: true },
  ],
  [
    { jing: 80, qi: 73, shen: 73 },
    { score: 90, weakest: 'qi', isEven: false },
  ],
  [
    { jing: 95, qi: 90, shen: 50 },
    { score: 40, weakest: 'shen', isEven: false },
  ],
])('the balance of %o', (values, balance) => expect(balanceOfTreasures(values)).toMatchObject(balance));

test('an axis reaches far enough that a few points are no collapse', () => {
  expect([axisOf([80, 80]), axisOf([20, 90])]).toEqual([
    [80, 65, 50],
    [90, 55, 20],
  ]);
  expect([barHeight(50, 50, 80), barHeight(80, 50, 80)]).toEqual([30, 118]);
});

test('the first double-hour of a day has none before it to be compared with', () => {
  const hour = { score: 60, jing: 60, qi: 60, shen: 60 };
  const report = { lifeIndex: 66, jing: 64, qi: 58, shen: 60, shichen: [hour, hour] };
  const at = (currentShichenIndex: number) =>
    changesOf({ ...report, currentShichenIndex } as unknown as LifeIndexReport);
  expect(at(0)).toEqual({ lifeIndex: 0, jing: 0, qi: 0, shen: 0 });
  expect(at(1)).toEqual({ lifeIndex: 6, jing: 4, qi: -2, shen: 0 });
});

test('a time of today goes without its date', () => {
  const now = new Date(2026, 2, 9, 20);
  expect(formatUpdatedAt(new Date(2026, 2, 9, 9, 5).toISOString(), t, now)).toBe('今日 09:05');
  expect(formatUpdatedAt(new Date(2025, 2, 9, 9, 5).toISOString(), t, now)).toBe('3月9日 09:05');
  expect(formatUpdatedAt('soon', t, now)).toBe('');
});

test('a double-hour is told by its branch', () => {
  const inEnglish = (text: string) => ({ 丑: 'Chou', 丑时: 'Choushi' })[text] ?? text;
  expect([shortHour('丑时', String), shortHour('丑时', inEnglish)]).toEqual(['丑', 'Chou']);
});
