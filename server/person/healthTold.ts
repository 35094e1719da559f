import { addDays, fmtDate, lastDayTold } from '@/almanac/calendarDays';
import { isStillTaken } from '@/core/profiles/healthHistory';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { fieldsOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import { periodsOf } from '../archive/cycle';
import { inquiriesOf } from '../archive/inquiries';
import { visitsOf } from '../archive/papers';
import { toldBy } from '../archive/told';
import { stillHolds } from './stillHolds';
import type { OwnRecords } from '../core/records';
import { healthChecksOf } from '../archive/healthChecks';

/**
 * What advice has to respect of somebody, wherever they told it: their illnesses, operations, allergies, medicines and
 * habits, in their words, one entry each.
 */
export function healthTold(own: OwnRecords, now = new Date()): string {
  const past = fieldsOf(toldBy(own, 'past').read());
  const { allergyBrief, contraindication, criticalNote } = fieldsOf(toldBy(own, 'emergency_card').read());
  const { avoid } = fieldsOf(toldBy(own, 'diet').read());
  const part = (has: string, picks: string, entries: string) =>
    past[has] ? [...textsOf(past[picks]), ...recordsOf(past[entries]).filter(lasts(now)).map(nameOf)] : [];
  const allergies = part('hasAllergy', 'allergySources', 'customAllergies');
  return [
    ...part('hasDisease', 'diseaseList', 'customDiseases'),
    ...part('hasSurgery', 'surgeryList', 'customSurgeries'),
    ...(past.hasSurgery ? recordsOf(past.customSurgeries).filter(isHealing(now)) : []).map(
      (surgery) => `刚做过手术：${nameOf(surgery)}`,
    ),
    ...(past.hasMedication ? recordsOf(past.medicationList).filter(isTaken(now)).map(nameOf) : []),
    ...allergies.map((source) => `${source}过敏`),
    textOf(allergyBrief) && `${textOf(allergyBrief)}过敏`,
    textOf(contraindication) && `禁用${textOf(contraindication).replace(/^禁用/, '')}`,
    textOf(criticalNote),
    textOf(avoid) && `忌口：${textOf(avoid)}`,
    drinksMuch(fieldsOf(toldBy(own, 'personal').read())) && '常喝酒',
    hasPeriod(own, now) && '经期',
    ...toldInPassing(own, now),
  ]
    .filter(Boolean)
    .join('；');
}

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
function toldInPassing(own: OwnRecords, now: Date): string[] {
  const told = [
    ...inquiriesOf(own)
      .list()
      .map(({ told: words, created_at: at }) => ({ words, at })),
    ...healthChecksOf(own)
      .list()
      .map(({ health: words, created_at: at }) => ({ words, at })),
    ...visitsOf(own)
      .list()
      .map(({ diagnosis: words, visitDate, created_at }) => ({
        words,
        at: lastDayTold(visitDate) ?? created_at,
      })),
  ];
  const parts = told.flatMap(({ words = '', at }) =>
    words.split(/[；\n]/).filter((part) => stillHolds(part, { at, now })),
  );
  return [...new Set(parts)];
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

const DAYS_OF_PREGNANCY = 300;

/** An illness is noted for good; a pregnancy is over after its months. */
const lasts =
  (now: Date) =>
  ({ name, date }: Fields) => {
    const day = lastDayTold(textOf(date));
    return !day || fmtDate(now) < addDays(day, DAYS_OF_PREGNANCY) || !isExpecting(textOf(name));
  };

const drinksMuch = ({ hasDrinking, drinkingQuit, drinkingFrequency, drinkingAmount }: Fields) =>
  hasDrinking === true &&
  drinkingQuit !== '是' &&
  (/3-5|每天/.test(textOf(drinkingFrequency)) || /大量/.test(textOf(drinkingAmount)));
