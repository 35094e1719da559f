import { ageAt } from '@/almanac/age';
import { calcBMI, MYSELF, recordDay, recordMoment, type BodyRecord } from '@/body/weight/bodyRecord';
import { plainNumber } from '@/core/form/plainNumber';
import { numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { familyOf, memberAsked, type Person } from './family';
import type { Profile } from './profile';

type Weighing = Omit<BodyRecord, 'id' | 'memberName'>;

/** Their ids put them in the order of their times. */
const weighingsOf = (own: OwnRecords) => own.many<Weighing>('body-records');

const newestFirst = (own: OwnRecords, within?: { from: string; until: string }) =>
  weighingsOf(own).each({ within, sortedBy: 'id' });

const newest = (own: OwnRecords) => weighingsOf(own).newest({ sortedBy: 'id' });

/** What an instrument can have shown. */
const LIMITS = {
  weight: { name: '体重', low: 1, high: 400, unit: 'kg' },
  bodyFat: { name: '体脂率', low: 1, high: 75, unit: '%' },
  waist: { name: '腰围', low: 20, high: 250, unit: 'cm' },
  height: { name: '身高', low: 30, high: 250, unit: 'cm' },
} as const;

/** Records name their person: the user, or somebody of the family. */
export function personNamed(call: Call, name = MYSELF, use?: 'write'): Person {
  if (!name || name === MYSELF) return memberAsked(call);
  const member = familyOf(call.mine)
    .list()
    .find((one) => one.name === name);
  return memberAsked(call, (member ?? refuse(404, '没有找到这位家人')).id, use);
}

/** From the first to the last of these days, the newest first. A height that became known later counts as well. */
export function weighingsIn(own: OwnRecords, [first, last]: readonly [Date, Date]) {
  const height = heightOf(own);
  return newestFirst(own, { from: recordDay(first), until: recordDay(last) })
    .map((record) => ({ ...record, bmi: record.bmi || calcBMI(record.weight, height) }))
    .toArray();
}

const VALUES = ['weight', 'bodyFat', 'waist', 'source'] as const;

/** Keeps a weighing. What the scale cannot know comes from what is known of the person. */
export function noteWeighing(own: OwnRecords, told: Fields, now = new Date()) {
  const read = (field: keyof typeof LIMITS): number | undefined => {
    const value = numberOf(told[field]);
    if (value === null) return undefined;
    const { name, low, high, unit } = LIMITS[field];
    return value >= low && value <= high ? value : refuse(400, `${name}应在 ${low}–${high} ${unit} 之间`);
  };
  const weight = read('weight') ?? refuse(400, '请填写体重');
  const { date, time } = momentTold(told, now);
  const profile = own.one<Profile>('profile');
  const height = read('height') ?? heightOf(own);
  const optional = { bodyFat: read('bodyFat'), waist: read('waist'), height, source: textOf(told.source) };
  const record = { weight, bmi: calcBMI(weight, height), date, time, ...withoutEmpty(optional) };
  const others = weighingsOf(own).list();
  const minute = `${date} ${time}`;
  const ofMinute = others.filter(({ id }) => id.startsWith(minute));
  // The same values once more are the same weighing, whose answer got lost.
  const known = ofMinute.find((other) => VALUES.every((field) => other[field] === record[field]));
  const places = ofMinute.map(({ id }) => Number(id.slice(minute.length)) || 1);
  const id = known?.id ?? (places.length ? `${minute} ${Math.max(...places) + 1}` : minute);
  const isNewest = others.every((other) => other.id <= id);
  weighingsOf(own).put(record, { id });
  // Everything else asks the profile.
  if (isNewest) profile.merge({ weight: String(weight), ...(height && { height: String(height) }) });
}

/** Takes a weighing back. The profile goes by the last one that is left, unless somebody has told it another weight. */
export function removeWeighing(own: OwnRecords, id: string) {
  const { weight } = weighingsOf(own).get(id);
  weighingsOf(own).remove(id);
  const profile = own.one<Profile>('profile');
  if (numberIn(profile.read()?.weight) !== weight) return;
  const last = newest(own);
  profile.merge({ weight: last ? String(last.weight) : '' });
}

/**
 * What somebody is about to tell their profile of their build: another weight is a weighing of this moment, another
 * height corrects the last one. Every page then shows the same.
 */
export function noteBuild(own: OwnRecords, { weight, height }: Pick<Profile, 'weight' | 'height'>) {
  const [kilograms, centimetres] = [numberIn(weight), numberIn(height)];
  const known = numberIn(own.one<Profile>('profile').read()?.weight);
  if (kilograms && kilograms !== known) {
    return noteWeighing(own, { weight: kilograms, height: centimetres });
  }
  const last = newest(own);
  if (!last || !centimetres || centimetres === last.height) return;
  weighingsOf(own).patch(last.id, { height: centimetres, bmi: calcBMI(last.weight, centimetres) });
}

const withoutEmpty = <T extends object>(fields: T): Partial<T> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<T>;

function momentTold({ date, time }: Fields, now: Date) {
  const isMoment = /^\d{4}年\d\d月\d\d日$/.test(textOf(date)) && /^\d\d:\d\d$/.test(textOf(time));
  if (!isMoment) return recordMoment(now);
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  if (textOf(date) > recordDay(tomorrow)) refuse(400, '测量的日期还没有到');
  return { date: textOf(date), time: textOf(time) };
}

const numberIn = (text = ''): number | undefined =>
  Number(plainNumber(text).replace(/[^\d.]/g, '')) || undefined;

/** As the profile has it; of a relative without one, as it was measured last. */
const heightOf = (own: OwnRecords): number | undefined =>
  numberIn(own.one<Profile>('profile').read()?.height) ??
  newestFirst(own).find(({ height }) => height)?.height;

/** What is known of somebody's build. */
export function buildOf(own: OwnRecords, now = new Date()) {
  const { weight, gender = '', birth_time } = own.one<Profile>('profile').read() ?? {};
  return {
    gender,
    heightCm: heightOf(own),
    weightKg: numberIn(weight),
    age: ageAt(birth_time, now),
  };
}
