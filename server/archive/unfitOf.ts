import { parseBirthText } from '@/almanac/birthText';
import { unfitFor, type Unfit } from '@/almanac/unfitFor';
import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { ageOf } from '@/store/customers/archive/customer';
import type { OwnRecords } from '../core/records';
import { judgedConstitution } from './inquiries';
import type { Profile } from './profile';
import { toldBy } from './told';

/** As long as an operation keeps somebody from moving as before. */
const HEALING_DAYS = 90;

/** What somebody cannot eat or do by their archive, and by what they have just said. */
export function unfitOf(own: OwnRecords, said: readonly string[] = [], now = new Date()): Unfit {
  const past = toldBy(own, 'past').read() ?? {};
  const card = toldBy(own, 'emergency_card').read() ?? {};
  const diet = textOf(toldBy(own, 'diet').read()?.avoid);
  const listed = (has: string, picks: string, entries: string) =>
    past[has] ? [...textsOf(past[picks]), ...recordsOf(past[entries]).map(({ name }) => textOf(name))] : [];
  const birth = parseBirthText(textOf(own.one<Profile>('profile').read()?.birth_time));
  return unfitFor({
    words: [
      ...said,
      ...listed('hasDisease', 'diseaseList', 'customDiseases'),
      ...listed('hasSurgery', 'surgeryList', 'customSurgeries'),
      ...(past.hasSurgery ? recordsOf(past.customSurgeries) : []).flatMap(({ name, date }) =>
        isRecent(textOf(date), now) ? [`刚做过${textOf(name)}手术`] : [],
      ),
      ...(past.hasMedication ? recordsOf(past.medicationList) : []).flatMap(({ name, endDate }) =>
        !endDate || Date.parse(textOf(endDate)) >= now.getTime() ? [textOf(name)] : [],
      ),
      textOf(card.contraindication),
      textOf(card.criticalNote),
      diet,
      judgedConstitution(own) ?? '',
    ],
    avoided: [...listed('hasAllergy', 'allergySources', 'customAllergies'), textOf(card.allergyBrief), diet],
    age: birth ? ageOf(birth.iso, now) : undefined,
  });
}

const isRecent = (date: string, now: Date) =>
  now.getTime() - Date.parse(date) < HEALING_DAYS * 24 * 60 * 60_000;
