import { ageAt } from '@/almanac/age';

import { getBMILabel, MYSELF, type BodyRecord } from './bodyRecord';
import type { BodyBasics } from './bodyRecordsApi';

const MOST_RECENT = 6;

/** What the assistant is asked to say about somebody's weight. It reads Chinese whatever the app speaks. */
export function analysisRequest(
  records: readonly BodyRecord[],
  basics: BodyBasics = {},
  { memberName = MYSELF, isChild = false }: { memberName?: string; isChild?: boolean } = {},
  now = new Date(),
): string {
  const [latest] = records;
  // The profile is the user's own: of a relative only their records tell.
  const known: BodyBasics =
    memberName === MYSELF ? basics : { height: latest?.height ? String(latest.height) : '' };
  const { height, gender, birthTime = '' } = known;
  const age = ageAt(birthTime.slice(0, 10), now) ?? 0;
  const person = [
    height && `身高 ${height}cm`,
    gender && `性别 ${gender}`,
    age >= 1 && age < 130 && `年龄 ${age}岁`,
    memberName !== MYSELF && `记录成员 ${memberName}`,
  ].filter(Boolean);
  const lines = [
    person.length > 0 && `【基础信息】${person.join('，')}`,
    latest && `【最新指标】${figuresOf(latest, isChild)}`,
    records.length > 1 &&
      `【近期记录】${records
        .slice(0, MOST_RECENT)
        .map(({ date, weight }) => `${date} ${weight}kg`)
        .join('；')}`,
  ].filter(Boolean);
  return [
    '请作为健康管理顾问，基于我「身材管理」中的数据做智能解读分析：',
    ...lines,
    lines.length
      ? '请从体重趋势、BMI 与体脂水平等角度评估我的身体状况，指出需要注意的问题，并给出饮食、运动与作息方面的具体改善建议。'
      : '我还没有体重记录，请告诉我如何科学地进行身材管理与体重监测。',
  ].join('\n');
}

const figuresOf = ({ weight, bmi, bodyFat = 0, date }: BodyRecord, isChild: boolean): string =>
  [
    `体重 ${weight}kg`,
    bmi > 0 && (isChild ? `BMI ${bmi}` : `BMI ${bmi}（${getBMILabel(bmi).text}）`),
    bodyFat > 0 && `体脂率 ${bodyFat}%`,
  ]
    .filter(Boolean)
    .join('，') + `（记录于 ${date}）`;
