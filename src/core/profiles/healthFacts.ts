import { todayStr } from '@/almanac/calendarDays';
import { zh } from '@/i18n/zh';

import { isStillTaken, type MedicationEntry, type PastHistory } from './healthHistory';
import { ALLERGIES, COMMON_DISEASES, NO_MEDICINE, SURGERIES } from './pastOptions';

/** What comes to an end by itself is dated, so that it isn't held against anybody for good. */
const PASSES: readonly string[] = zh(['怀孕', '哺乳期']);

const PARTS = { allergy: ALLERGIES, disease: COMMON_DISEASES, surgery: SURGERIES };

/** Something that belongs into somebody's past history, in the words in which they told it. */
export type HealthFact = { part: keyof typeof PARTS | 'medicine'; name: string };

export const titleOfPart = (part: HealthFact['part']): string =>
  part === 'medicine' ? zh('用药史') : PARTS[part].title;

/** What was taken years ago and is taken again is told anew. */
const isTakenNow = (name: string) => (entry: MedicationEntry) =>
  entry.name === name && isStillTaken(entry, new Date());

export function holdsFact(past: PastHistory, { part, name }: HealthFact): boolean {
  const isIt = (entry: { name: string }) => entry.name === name;
  if (part === 'medicine') return !!past.hasMedication && past.medicationList.some(isTakenNow(name));
  const { has, picks, entries } = PARTS[part];
  return !!past[has] && (past[picks].includes(name) || past[entries].some(isIt));
}

export function withFact(past: PastHistory, fact: HealthFact): PastHistory {
  const { part, name } = fact;
  if (holdsFact(past, fact)) return past;
  if (part === 'medicine') {
    // What stood in a part that was set to "none" is no longer so.
    const listed = past.hasMedication ? past.medicationList : [];
    return { ...past, hasMedication: true, medicationList: [...listed, { ...NO_MEDICINE, name }] };
  }
  const { has, options, picks, entries } = PARTS[part];
  const [picked, written] = past[has] ? [past[picks], past[entries]] : [[], []];
  const isOffered = options.includes(name);
  return {
    ...past,
    [has]: true,
    [picks]: isOffered ? [...picked, name] : picked,
    [entries]: isOffered ? written : [...written, { name, date: PASSES.includes(name) ? todayStr() : '' }],
  };
}

/** Of a part with nothing left in it nobody has said anything. */
export function withoutFact(past: PastHistory, { part, name }: HealthFact): PastHistory {
  const isOther = (entry: { name: string }) => entry.name !== name;
  if (part === 'medicine') {
    const isNow = isTakenNow(name);
    const medicationList = past.medicationList.filter((entry) => !isNow(entry));
    return { ...past, hasMedication: medicationList.length ? true : undefined, medicationList };
  }
  const { has, picks, entries } = PARTS[part];
  const picked = past[picks].filter((pick) => pick !== name);
  const written = past[entries].filter(isOther);
  return {
    ...past,
    [has]: picked.length + written.length ? true : undefined,
    [picks]: picked,
    [entries]: written,
  };
}
