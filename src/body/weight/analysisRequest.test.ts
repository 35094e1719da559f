import { analysisRequest } from './analysisRequest';
import type { BodyRecord } from './bodyRecord';

const record = (weight: number, more: Partial<BodyRecord> = {}): BodyRecord => ({
  id: weight,
  weight,
  bmi: 0,
  memberName: '本人',
  date: '2026年03月08日',
  time: '09:05',
  ...more,
});

test('the request says what is known, and nothing else', () => {
  const now = new Date('2026-03-08T12:00');
  expect(analysisRequest([], {}, {}, now).split('\n')).toEqual([
    '请作为健康管理顾问，基于我「身材管理」中的数据做智能解读分析：',
    '我还没有体重记录，请告诉我如何科学地进行身材管理与体重监测。',
  ]);
  const basics = { height: '170', gender: '女', birthTime: '1990-06-21' };
  const records = [record(65.5, { bmi: 22.7, bodyFat: 24 }), record(66)];
  expect(analysisRequest(records, basics, {}, now).split('\n').slice(1, 4)).toEqual([
    '【基础信息】身高 170cm，性别 女，年龄 35岁',
    '【最新指标】体重 65.5kg，BMI 22.7（正常），体脂率 24%（记录于 2026年03月08日）',
    '【近期记录】2026年03月08日 65.5kg；2026年03月08日 66kg',
  ]);
  // The user's own height and age are not the child's.
  expect(
    analysisRequest(
      [record(25, { height: 127, bmi: 15.5 })],
      basics,
      { memberName: '小满', isChild: true },
      now,
    )
      .split('\n')
      .slice(1, 3),
  ).toEqual([
    '【基础信息】身高 127cm，记录成员 小满',
    '【最新指标】体重 25kg，BMI 15.5（记录于 2026年03月08日）',
  ]);
  expect(analysisRequest([record(66)], { birthTime: '公历 1990年' }, {}, now)).not.toMatch(/近期|基础/);
});
