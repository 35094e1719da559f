import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { ObservedSign } from '@/store/customers/archive/visit';
import { ageAt } from '@/almanac/age';
import type { Matter } from '@/hearing/unfit/untold';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import type { Call } from '../core/area';
import { readCautions, type Answer } from './cautions';

/** What a mirror sends of its customer with every question round and with the analysis. */
export type InquiryRecord = {
  customerId: string;
  gender: string;
  note: string;
  /** What else is known of their health, in their words. */
  health?: string;
  /** The same by each choice. */
  told?: readonly string[];
  /** What a store asked and was not told. */
  untold?: readonly Matter[];
  /** Unknown for whoever did not tell their birth. */
  age?: number;
  height?: number;
  weight?: number;
  /** The strongest and the weakest element of a known birth chart. */
  chart?: { dominant: FiveElement; weakest: FiveElement };
  signs: (ObservedSign & { slot: string })[];
  answers: Answer[];
};

const UNANSWERED = '（客户未作答）';

export function readRecord({ profile, findings, answers }: Call['body']): InquiryRecord {
  const {
    localId,
    gender,
    note,
    told: before,
    birth,
    height,
    weight,
    elements,
    dominant,
    weakest,
  } = fieldsOf(profile);
  const element = (value: unknown) => ELEMENTS.find((one) => one === value);
  const [strong, weak] = [element(dominant), element(weakest)];
  const answered = recordsOf(answers)
    .map(({ q, a }) => ({ q: textOf(q), a: textOf(a) }))
    .filter(({ a }) => a && a !== UNANSWERED);
  const isCharted = Object.values(fieldsOf(elements)).some((count) => Number(count) > 0);
  const person = { gender: textOf(gender), age: ageAt(textOf(birth), new Date()) };
  return {
    customerId: textOf(localId),
    ...person,
    note: textOf(note),
    height: numberOf(height) ?? undefined,
    weight: numberOf(weight) ?? undefined,
    chart: isCharted && strong && weak ? { dominant: strong, weakest: weak } : undefined,
    signs: recordsOf(findings).flatMap(({ slot, signs }) =>
      recordsOf(signs).map(({ k, f, t }) => ({
        slot: textOf(slot),
        k: textOf(k),
        f: textOf(f),
        t: textOf(t),
      })),
    ),
    ...readCautions(answered, { ...person, told: textsOf(before) }),
  };
}
