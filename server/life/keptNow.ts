import { monthsAt } from '@/almanac/age';
import type { OwnRecords } from '../core/records';
import type { speakerOf } from '../core/speaker';
import { planDaysOn } from '../cultivation/plans';
import { figuresOf } from '../metric/metricCard';
import { METRICS } from '../metric/metrics';
import { spansOf } from '../metric/spans';
import { familyOf } from '../archive/family';

const pressureOf = (own: OwnRecords, now: Date) => spansOf(METRICS.bloodPressure.source(own), now);
const planDayOf = (own: OwnRecords, now: Date) =>
  planDaysOn(own, now).find(({ isForToday }) => !isForToday)?.meta;

type Speaker = Pick<ReturnType<typeof speakerOf>, 'say' | 'told'>;

/** How it stands with what somebody keeps, in place of a state that was never measured; empty where they keep nothing. */
export function keptNow(own: OwnRecords, now: Date, { say, told }: Speaker): string {
  const { week: pressure } = pressureOf(own, now);
  const plan = planDayOf(own, now);
  return [
    pressure && say('近 7 天血压平均 {value}。', { value: figuresOf(METRICS.bloodPressure, pressure) }),
    plan && say('「{title}」走到第 {day} 天。', { title: told(plan.title), day: plan.day }),
  ]
    .filter(Boolean)
    .join('');
}

/** In months: later a child eats what all eat. */
const EATS_APART = 24;

/** What they may want to know of it; the assistant answers each from the same records. */
export function questionsOnKept(own: OwnRecords, now: Date): string[] {
  const months = familyOf(own)
    .list()
    .map(({ birthTime }) => monthsAt(birthTime, now))
    .find((age) => age !== undefined && age < EATS_APART);
  const { week, first } = pressureOf(own, now);
  return [
    week ? (first ? '我的血压比刚开始好了吗？' : '我的血压最近怎么样？') : '',
    planDayOf(own, now) ? '今天要做什么？' : '',
    months ? `${months}个月的宝宝怎么吃？` : '',
  ].filter(Boolean);
}
