import { createHash } from 'node:crypto';
import type { ObservedSign } from '@/store/customers/archive/visit';
import { judgeNineConstitution } from '@/store/report/model/nineConstitution';
import { NINE_TYPES, type NineType } from '@/almanac/nineTypes';
import { buildSign } from './bodyWeight';
import type { InquiryRecord } from './inquiryRecord';
import { QUESTION_BANK } from './questionBank';

type Signs = Partial<ObservedSign>[];

/** A "not" at the end of one text must not deny the next. */
const APART = ' '.repeat(4);
const MANY_COMPLAINTS = 4;
const ALONGSIDE = 0.55;

/** The constitutions for which photos, answers and build speak, the likeliest first. */
export function judge(record: InquiryRecord) {
  const { signs, answers, note, chart } = record;
  const build = buildSign(record);
  const found = [...distinct(signs), ...told(answers), ...build];
  const { scores, evidenceCount } = judgeNineConstitution({
    // What a person says counts twice: as a complaint and as a sign.
    chief: [note, ...answers.map(({ a }) => a)].join(APART),
    signs: found,
    baziDominant: chart?.dominant,
  });
  const leaning = scores.filter(({ name }) => name !== '平和质');
  const [first, second] = build.length || hasComplaints(answers) ? leaning : scores;
  return {
    first: first.name,
    second: second.name,
    /** How far the first is ahead, out of 100. */
    lead: first.score - second.score,
    /** The second accompanies the first. Nobody has it by their birth alone. */
    isMixed:
      second.score > first.score * ALONGSIDE &&
      second.name !== '平和质' &&
      first.name !== '平和质' &&
      groundsFor(second.name, found).length > 0,
    evidenceCount,
  };
}

/** Who complains of much, or of most that they were asked about, is not in balance, however mild each of it is. */
function hasComplaints(answers: InquiryRecord['answers']): boolean {
  const complaints = answers.filter((answer) => !isWell(answer));
  return complaints.length >= MANY_COMPLAINTS || complaints.length > answers.length / 2;
}

type Told = InquiryRecord['answers'][number];

const isComplaint = (answer: Told): boolean =>
  NINE_TYPES.some((type) => type !== '平和质' && groundsFor(type, told([answer])).length > 0);

const CHOICES = new Set(QUESTION_BANK.flatMap(({ options }) => options));
const FEELS_WELL =
  /[很挺都还蛮得](?:好|香|不错|正常|舒服)|没(?:有|什么)*(?:不舒服|不适|问题|毛病|变化)|正常|规律|健康|\b(?:fine|well|good|normal|ok)\b/i;

/** By a choice that speaks for no type, or in words of their own. What else somebody says may be an illness. */
export const isWell = (answer: Told): boolean =>
  !isComplaint(answer) && (CHOICES.has(answer.a) || FEELS_WELL.test(answer.a));

export const NOTHING_TOLD = '从所见和回答里还听不出体质的线索，这次不能辨证。哪里不舒服，请直接去看医生';

/** Whether there is anything to judge by: out of nothing, and out of what nobody here understands, comes no report. */
export const isTelling = ({ signs, answers }: InquiryRecord): boolean =>
  signs.length > 0 || answers.some((answer) => isComplaint(answer) || isWell(answer));

/** Both sides of the face and both hands show the same aspects: each counts once. */
export const distinct = <T extends { k: string }>(signs: T[]): T[] =>
  signs.filter(({ k }, index) => signs.findIndex((sign) => sign.k === k) === index);

export const told = (answers: InquiryRecord['answers']): Signs => answers.map(({ a }) => ({ f: a }));

/** Those among the signs that speak for a type, in words. */
export const groundsFor = (type: NineType, signs: Signs): string[] =>
  judgeNineConstitution({ signs }).scores.find(({ name }) => name === type)!.evidence;

/** A number that is always the same for the same text or bytes. */
export const seedOf = (content: string | Uint8Array): number =>
  createHash('sha256').update(content).digest().readUInt32BE();

export const pick = <T>(choices: readonly T[], seed: number): T => choices[seed % choices.length];
