import { ageAt } from '@/almanac/age';
import { clockOf } from '@/almanac/calendarDays';
import { twoDigits } from '@/almanac/clock';
import { zh } from '@/i18n/zh';
import { tpl } from '@/i18n/tpl';

/** One weighing of the user or of somebody in the family. */
export type BodyRecord = {
  id: string | number;
  /** In kilograms. */
  weight: number;
  /** In percent. */
  bodyFat?: number;
  /** In centimetres. */
  waist?: number;
  height?: number;
  /** With one decimal; 0 where no height is known. */
  bmi: number;
  /** "本人" for the user, else the name of the relative. */
  memberName: string;
  /** Such as "2026年03月08日" and "09:05", where it was measured. */
  date: string;
  time: string;
  /** What measured it; nothing where somebody wrote it down. */
  source?: string;
};

/** The user among the members. */
export const MYSELF = zh('本人');

/** A day as records carry it. */
export const recordDay = (date: Date): string =>
  `${date.getFullYear()}年${twoDigits(date.getMonth() + 1)}月${twoDigits(date.getDate())}日`;

/** The same in the reader's language. */
export function shownDay(t: (text: string) => string, day: string): string {
  const [y, m, d] = day.match(/\d+/g) ?? [];
  return y && m && d ? tpl(t, '{y}年{m}月{d}日', { y, m, d }) : day;
}

export const recordMoment = (now: Date): Pick<BodyRecord, 'date' | 'time'> => ({
  date: recordDay(now),
  time: clockOf(now),
});

/** The body-mass index with one decimal; 0 without a height. */
export function calcBMI(weightKg: number, heightCm = 0): number {
  const metres = heightCm / 100;
  return metres > 0 ? Math.round((weightKg / metres ** 2) * 10) / 10 : 0;
}

const BMI_LABELS = zh([
  { below: 18.5, text: '偏低', color: '#3B82F6' },
  { below: 24, text: '正常', color: '#10B981' },
  { below: 28, text: '偏高', color: '#F59E0B' },
  { below: Infinity, text: '肥胖', color: '#EF4444' },
]);

/** What an index means, and its colour; neither where there is none, nor for a child, whose measure changes with age. */
export const getBMILabel = (bmi: number, isChild = false): { text: string; color?: string } =>
  (bmi > 0 && !isChild && BMI_LABELS.find(({ below }) => bmi < below)) || { text: '--' };

/** A weight with what it means, for whoever hears it. */
export function weightInWords(t: (text: string) => string, weight: number, body: BodyKnown): string {
  const bmi = calcBMI(weight, body.height);
  const { text, color } = getBMILabel(bmi, body.isChild);
  return [`${weight} kg`, ...(color ? [`BMI ${bmi} · ${t(text)}`] : [])].join('\n');
}

/** What a weight is judged by; the height in centimetres. */
export type BodyKnown = { height?: number; isChild: boolean };

const GROWN = 18;

/** Whether the archive knows that somebody born then is not grown up. */
export const isChildBorn = (birthTime?: string, now = new Date()): boolean =>
  (ageAt(birthTime, now) ?? GROWN) < GROWN;
