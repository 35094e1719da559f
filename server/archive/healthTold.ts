import { isExpecting } from '@/core/emergency/isExpecting';
import { fieldsOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import type { OwnRecords } from '../core/records';
import { toldBy } from './told';

/** What advice has to respect of somebody: their illnesses, operations, allergies, medicines and habits, in their words. */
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
    ...(past.hasMedication ? recordsOf(past.medicationList).filter(isTaken).map(nameOf) : []),
    ...allergies.map((source) => `${source}过敏`),
    textOf(allergyBrief) && `${textOf(allergyBrief)}过敏`,
    textOf(contraindication),
    textOf(criticalNote),
    textOf(avoid) && `忌口：${textOf(avoid)}`,
    drinksMuch(fieldsOf(toldBy(own, 'personal').read())) && '常喝酒',
  ]
    .filter(Boolean)
    .join('；');
}

const nameOf = ({ name }: Fields) => textOf(name);
const isTaken = ({ endDate }: Fields) => !textOf(endDate);

const HEALING_MS = 90 * 24 * 60 * 60_000;

const isHealing =
  (now: Date) =>
  ({ date }: Fields) =>
    now.getTime() - Date.parse(textOf(date)) < HEALING_MS;

const MONTHS_OF_PREGNANCY = 10;

/** An illness is noted for good; a pregnancy is over after its months. */
const lasts =
  (now: Date) =>
  ({ name, date }: Fields) => {
    const [, year, month = 12] = /(\d{4})\D*(\d{1,2})?/.exec(textOf(date)) ?? [];
    const months = year ? (now.getFullYear() - Number(year)) * 12 + now.getMonth() + 1 - Number(month) : 0;
    return months <= MONTHS_OF_PREGNANCY || !isExpecting(textOf(name));
  };

const drinksMuch = ({ hasDrinking, drinkingQuit, drinkingFrequency, drinkingAmount }: Fields) =>
  hasDrinking === true &&
  drinkingQuit !== '是' &&
  (/3-5|每天/.test(textOf(drinkingFrequency)) || /大量/.test(textOf(drinkingAmount)));
