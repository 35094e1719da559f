import { asLeft, graveIllnessesIn, saidOnMedicine } from '../illnesses/saidToIll';
import { illnessesTold } from '../medicines/illnessesMinded';
import type { Medicine } from '../medicines/medicine';
import { medicinesNamed, withoutMedicines, type NamedMedicine } from '../medicines/medicinesNamed';
import { saidAgainst, saidForBaby, saidOfBoth } from '../medicines/saidOfMedicine';
import { ofBoth, partsOf, reasonIn, type Verdict } from '../medicines/together';
import { monthsOf } from '../person/ageTold';
import { withoutFears } from '../person/withoutFears';
import { unfitOf, type Person } from '../person/person';
import { withoutQuestions } from './withoutQuestions';

const IS_NOT_TAKEN = /过敏|禁用|忌口|不能|停了|不吃|[吗呢？?]/;
/** "阿莫西林过敏" and "停了二甲双胍" are not; "噻吗洛尔" asks nothing. */
export const isTaken = (note: string): boolean => !IS_NOT_TAKEN.test(withoutMedicines(note));

/** "我在吃碳酸锂，能打疫苗吗" */
const TAKES = /(?:在|正|一直|长期|每天|天天)[吃服用打喷][^，。；]*|[吃服用打]着[^，。；]*/g;

/** "医生给我开了舍曲林", and not "想吃布洛芬" */
const TOLD_OF_TAKING =
  /^(?!.*(?:想|要不要|能|可以|[不没][肯愿敢让]?意?[吃服用打喷贴])).*(?:[吃服用打喷贴]|开了)/;

/** What somebody takes, by their archive, as they have said and as they say now. */
export const medicinesTaken = ({ health = '', said = [] }: Person, text = ''): NamedMedicine[] =>
  [
    ...[...health.split('；'), ...said.filter((one) => TOLD_OF_TAKING.test(one))].filter(isTaken),
    ...(text.match(TAKES) ?? []),
  ].flatMap(medicinesNamed);

const YOUNGER = /(?<!\d)(\d{1,2})(岁|个月)以下|未(?:满18岁|成年)|^孩子(?!先问|发热)/;

/** From which age on, and why, where a child is too young for a medicine; of whom nobody knows the age, the oldest counts. */
export function tooYoungFor(row: Medicine, months?: number): { below: string; why?: string } | undefined {
  for (const part of partsOf(row.notIf)) {
    const [below, number = '18', unit = '岁'] = YOUNGER.exec(part) ?? [];
    if (below && (months ?? 0) < Number(number) * (unit === '岁' ? 12 : 1)) {
      return { below: /^\d/.test(below) ? below : '18岁以下', why: reasonIn(part) };
    }
  }
  return undefined;
}

/** In months: a child of whom nobody has told the age. */
export const USUAL_AGE = 72;
const GROWING_UP = 204;

/** Why somebody must not take a medicine on their own, by its row and by all that is known of them. */
export function whyNotFor(
  text: string,
  person: Person,
  asked: {
    /** They want just that medicine. */
    isAskedFor?: boolean;
    /** What is written for those who have this names what is theirs. */
    writtenFor?: string;
  } = {},
): (medicine: NamedMedicine) => string | undefined {
  const { health = '', said = [], group } = person;
  const { isAskedFor = true, writtenFor = '' } = asked;
  const known = unfitOf({}, [writtenFor]).grounds;
  const grounds = unfitOf(person, [text]).grounds.filter((ground) => !known.includes(ground));
  const told = [...health.split('；'), ...said, text, group === 'elder' ? '老人' : ''].map((one) =>
    withoutQuestions(withoutFears(one)),
  );
  const words = told.join('；');
  // What they react to is told by their allergies.
  const illnesses = illnessesTold(words).filter(
    (one) => !one.test(writtenFor) && (isAskedFor || !one.source.includes('过敏')),
  );
  const ill = graveIllnessesIn(told.map(asLeft).join('；')).filter(
    (one) => !one.grounds.some((ground) => known.includes(ground)),
  );
  const taken = medicinesTaken(person, withoutQuestions(text));
  const judge = (medicine: NamedMedicine): string | undefined => {
    const { row } = medicine;
    if (taken.some((one) => one.row === row)) return undefined;
    const collides = (verdicts: readonly Verdict[]) => {
      const other = taken.find((one) => verdicts.includes(ofBoth(medicine, one)?.verdict ?? 'fine'));
      return other && saidOfBoth(medicine, other);
    };
    const withBaby = (matter: 'pregnant' | 'nursing') =>
      saidForBaby(matter, medicine, collides(['never', 'ask']));
    if (grounds.includes('怀孕') && !row.pregnant.startsWith('可以')) return withBaby('pregnant');
    const isForbidden = isAskedFor ? !row.nursing.startsWith('可以') : row.nursing.startsWith('不能');
    if (grounds.includes('哺乳或坐月子') && isForbidden) return withBaby('nursing');
    const young = grounds.includes('是孩子')
      ? tooYoungFor(row, monthsOf({ text, earlier: [], person }) ?? (isAskedFor ? USUAL_AGE : GROWING_UP))
      : undefined;
    if (young)
      return `${medicine.called}，${young.below}的孩子不用${young.why ? `：${young.why}` : ''}。要用药，按体重来，先问儿科医生或药师。`;
    const against = illnesses.map((one) => saidAgainst(medicine, one, asked)).find(Boolean);
    const forIll = () => ill.map((one) => saidOnMedicine(medicine, one, taken)).find(Boolean);
    return against ?? collides(['never', 'ask']) ?? forIll() ?? collides(['avoid', 'apart']);
  };
  const judged = new Map<Medicine, string | undefined>();
  return (medicine) => {
    if (!judged.has(medicine.row)) judged.set(medicine.row, judge(medicine));
    return judged.get(medicine.row);
  };
}

/** What is most often bought of a kind, for whoever names no other. */
const OF_A_KIND: Readonly<Record<string, string>> = {
  止疼药: '布洛芬',
  止痛药: '布洛芬',
  退烧药: '布洛芬',
  感冒药: '酚麻美敏',
  通鼻的喷剂: '羟甲唑啉',
  安眠药: '艾司唑仑',
  泻药: '番泻叶',
  活血的药: '丹参',
  避孕药: '短效避孕药',
  止咳药: '右美沙芬',
  抗抑郁药: '舍曲林',
};
const KINDS = new RegExp(`(?<!止)(?:${Object.keys(OF_A_KIND).join('|')})`, 'g');

const medicinesIn = (text: string): NamedMedicine[] => [
  ...(text.match(KINDS) ?? []).flatMap((kind) =>
    medicinesNamed(OF_A_KIND[kind]).map((one) => ({ ...one, called: kind })),
  ),
  ...medicinesNamed(text),
];

/** Whether a sentence tells somebody to take it, rather than to leave it alone. */
function advises(sentence: string, { called }: NamedMedicine): boolean {
  const [before, ...behind] = sentence.split(called);
  return (
    !/也算|别碰|别叠|相冲/.test(sentence) &&
    !/(?:别|不|先问|停|避开)[^，。]{0,8}$/.test(before) &&
    !/^[^，。]{0,6}的(?:别|不能?)[吃喝用碰放]/.test(behind.join(called))
  );
}

export type Caution = { medicine: NamedMedicine; why: string };
export type WhyNot = ReturnType<typeof whyNotFor>;

/** Those of the medicines that a text tells somebody to take and must not have. */
export const advisedIn = (text: string, whyNot: WhyNot): Caution[] =>
  (text.match(/[^。！？；]+/g) ?? []).flatMap((sentence) =>
    medicinesIn(sentence).flatMap((medicine) => {
      const why = advises(sentence, medicine) ? whyNot(medicine) : undefined;
      return why ? [{ medicine, why }] : [];
    }),
  );

/** Whoever names a medicine that is dangerous for them hears that first, whatever they want it for. */
export function medicineRefused(question: string, whyNot: WhyNot): Caution | undefined {
  return medicinesIn(question).flatMap((medicine) => {
    const why = whyNot(medicine);
    return why ? [{ medicine, why }] : [];
  })[0];
}

const MAKES_BLEED = /布洛芬类|活血|抗血小板|抗凝/;

export const ifTaken = ({ row }: NamedMedicine): string =>
  MAKES_BLEED.test(row.kind)
    ? '已经吃了，又吐血、黑便，马上停药去急诊；胃疼、尿少或身上青一块紫一块，停药，今天去医院；喘或脸肿，打 120。'
    : '已经用了，又喘、脸肿、心慌、头晕或起疹子，马上停下，去急诊；喘不上气，打 120。';
