import { addDays, fmtDate, lastDayTold } from '@/almanac/calendarDays';
import type { ScreenPath } from '@/core/navigation/screens';
import { isStillTaken } from '@/core/profiles/healthHistory';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { fieldsOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import { zh } from '@/i18n/zh';
import { periodsOf } from '../archive/cycle';
import { inquiriesOf } from '../archive/inquiries';
import { visitsOf } from '../archive/papers';
import { toldBy } from '../archive/told';
import { mayBeOver, stillHolds } from './stillHolds';
import type { OwnRecords } from '../core/records';
import { healthChecksOf } from '../archive/healthChecks';

/** Something that somebody has told of their health, in their words, and the page where they change or delete it. */
export type HealthNote = {
  text: string;
  opens?: { label: string; screen: ScreenPath };
  /** It was told some weeks ago and may have passed since. */
  mayBeOver?: boolean;
};

const PAST = zh({ label: '既往史', screen: '/life-archive-health-past' } as const);
const HABITS = zh({ label: '个人史', screen: '/life-archive-health-personal' } as const);
const EMERGENCY_CARD = zh({ label: '急救卡', screen: '/life-archive-emergency-card' } as const);
const VISITS = zh({ label: '看病记录', screen: '/life-archive-visit-records' } as const);

/**
 * What advice has to respect of somebody, wherever they told it: their illnesses, operations, allergies, medicines and
 * habits, one entry each.
 */
export function healthNotes(own: OwnRecords, now = new Date()): HealthNote[] {
  const past = fieldsOf(toldBy(own, 'past').read());
  const { allergyBrief, contraindication, criticalNote } = fieldsOf(toldBy(own, 'emergency_card').read());
  const { avoid } = fieldsOf(toldBy(own, 'diet').read());
  const part = (has: string, picks: string, entries: string) =>
    past[has] ? [...textsOf(past[picks]), ...recordsOf(past[entries]).filter(lasts(now)).map(nameOf)] : [];
  const notes = (opens: HealthNote['opens'], texts: readonly (string | false)[]) =>
    texts.flatMap((text) => (text ? [{ text, opens }] : []));
  return [
    ...notes(PAST, [
      ...part('hasDisease', 'diseaseList', 'customDiseases'),
      ...part('hasSurgery', 'surgeryList', 'customSurgeries'),
      ...(past.hasSurgery ? recordsOf(past.customSurgeries).filter(isHealing(now)) : []).map(
        (surgery) => `刚做过手术：${nameOf(surgery)}`,
      ),
      ...(past.hasMedication ? recordsOf(past.medicationList).filter(isTaken(now)).map(nameOf) : []),
      ...part('hasAllergy', 'allergySources', 'customAllergies').map((source) => `${source}过敏`),
    ]),
    ...notes(EMERGENCY_CARD, [
      textOf(allergyBrief) && `${textOf(allergyBrief)}过敏`,
      textOf(contraindication) && `禁用${textOf(contraindication).replace(/^禁用/, '')}`,
      textOf(criticalNote),
    ]),
    ...notes(undefined, [textOf(avoid) && `忌口：${textOf(avoid)}`]),
    ...notes(HABITS, [drinksMuch(fieldsOf(toldBy(own, 'personal').read())) && '常喝酒']),
    ...notes(undefined, [hasPeriod(own, now) && '经期']),
    ...toldInPassing(own, now),
  ];
}

/** The same as one text. */
export const healthTold = (own: OwnRecords, now = new Date()): string =>
  healthNotes(own, now)
    .map(({ text }) => text)
    .join('；');

/** Without a noted end a period is taken for one of the usual length. */
const USUAL_PERIOD_DAYS = 6;

function hasPeriod(own: OwnRecords, now: Date): boolean {
  const today = fmtDate(now);
  return periodsOf(own)
    .list()
    .some(
      ({ startDate, endDate }) =>
        startDate <= today && today <= (endDate || addDays(startDate, USUAL_PERIOD_DAYS - 1)),
    );
}

/** Said in an inquiry, to a mirror or to a doctor. What passes by itself counts for some weeks. */
function toldInPassing(own: OwnRecords, now: Date): HealthNote[] {
  const told = [
    ...inquiriesOf(own)
      .list()
      .map(({ told: words, created_at: at }) => ({ words, at, opens: undefined })),
    ...healthChecksOf(own)
      .list()
      .map(({ health: words, created_at: at }) => ({ words, at, opens: undefined })),
    ...visitsOf(own)
      .list()
      .map(({ diagnosis: words, visitDate, created_at }) => ({
        words,
        at: lastDayTold(visitDate) ?? created_at,
        opens: VISITS,
      })),
  ];
  const parts = told.flatMap(({ words = '', at, opens }) =>
    words
      .split(/[；\n]/)
      .filter((part) => stillHolds(part, { at, now }))
      .map((text): HealthNote => ({ text, opens, mayBeOver: mayBeOver(text) })),
  );
  return [...new Map(parts.map((part) => [part.text, part])).values()];
}

/** The medicines that somebody takes now, as they wrote them down; undefined as long as they have said nothing of any. */
export function medicinesTold(own: OwnRecords, now = new Date()): string[] | undefined {
  const { hasMedication, medicationList } = fieldsOf(toldBy(own, 'past').read());
  if (typeof hasMedication !== 'boolean') return undefined;
  return recordsOf(hasMedication ? medicationList : [])
    .filter(isTaken(now))
    .map(({ name, dosage, frequency }) => [name, dosage, frequency].map(textOf).filter(Boolean).join(' '));
}

const nameOf = ({ name }: Fields) => textOf(name);
const isTaken =
  (now: Date) =>
  ({ endDate }: Fields) =>
    isStillTaken({ endDate: textOf(endDate) }, now);

const HEALING_DAYS = 90;

const isHealing =
  (now: Date) =>
  ({ date }: Fields) => {
    const day = lastDayTold(textOf(date));
    return !!day && fmtDate(now) < addDays(day, HEALING_DAYS);
  };

/** An illness is noted for good; a pregnancy and nursing are over after their months. */
const lasts =
  (now: Date) =>
  ({ name, date }: Fields) => {
    const day = lastDayTold(textOf(date));
    const passes = isExpecting(textOf(name)) || /哺乳|喂奶|月子/.test(textOf(name));
    return !day || !passes || stillHolds(textOf(name), { at: day, now });
  };

const drinksMuch = ({ hasDrinking, drinkingQuit, drinkingFrequency, drinkingAmount }: Fields) =>
  hasDrinking === true &&
  drinkingQuit !== '是' &&
  (/3-5|每天/.test(textOf(drinkingFrequency)) || /大量/.test(textOf(drinkingAmount)));
