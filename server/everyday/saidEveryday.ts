import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import type { Person } from '../person/person';
import { medicinesTaken } from '../advice/notForThem';
import { withoutQuestions } from '../advice/withoutQuestions';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { askOf } from './askOf';
import { BLOOD_AND_CANCER } from './bloodAndCancer';
import type { Everyday } from './everyday';
import { HEART } from './heart';
import { JOINTS_AND_SKIN } from './jointsAndSkin';
import { KIDNEYS_AND_BELLY } from './kidneysAndBelly';
import { NERVES_AND_MIND } from './nervesAndMind';
import { ownMatterOf, type OwnMatter } from './ownMatters';
import { SUGAR_AND_GLANDS } from './sugarAndGlands';
import { VESSELS_AND_LUNGS } from './vesselsAndLungs';
import { WOMEN_AND_ALLERGIES } from './womenAndAllergies';

/** Whoever has several hears the upper one of those that mind alike. */
export const EVERYDAY: Everyday = {
  ...WOMEN_AND_ALLERGIES,
  ...BLOOD_AND_CANCER,
  ...KIDNEYS_AND_BELLY,
  ...HEART,
  ...SUGAR_AND_GLANDS,
  ...NERVES_AND_MIND,
  ...VESSELS_AND_LUNGS,
  ...JOINTS_AND_SKIN,
};

const ROWS = Object.entries(EVERYDAY).map(([name, { told, asOthers, ...row }]) => ({
  name,
  told: new RegExp(told.replaceAll(' ', '|'), 'g'),
  asOthers: new Set(asOthers.split(' ')),
  ...row,
}));

/** What refuses goes before what allows with care. */
const BY_GRAVITY = ['not', 'withCare', 'says'] as const;
/** A second illness adds what else a complaint may be, and refuses nothing again. */
const REFUSES = /^(?:千万|绝对|最好|先|尽量)*(?:别|不能|不行|不要|不可以)/;
/** In signs: a name, and no whole story. */
const LONGEST = 12;

/** "感冒流鼻涕，吃点感康行吗" asks about the medicine, and "双氯芬酸和胃药一起吃行吗" about what harms more. */
const ASKS_FOR: readonly (readonly [kind: RegExp, ask: string])[] = [
  [/^布洛芬类(?!（外用)/, '布洛芬止疼'],
  [/感冒药/, '感冒药'],
];

/** Of other medicines by their names their own rows say more. */
const OF_MEDICINE = new Set(
  '消炎药 过敏药 止泻药 泻药 胃药 安眠药 止咳药 壮阳药 紧急避孕 激素药膏 眼药水 膏药喷雾 对乙酰氨基酚'.split(
    ' ',
  ),
);
/** What is asked of all that somebody takes is answered by just those. */
const OF_THEIR_OWN = new Set(
  '漏服 多吃了 想停药 几点吃 和什么一起吃 药吃完了 上吐下泻吃药 想要孩子 喂奶'.split(' '),
);

type Ask = { name: string; isOfTheirMedicines?: boolean };

function askIn(said: string, person: Person, surely = 0): Ask | undefined {
  // "高血压能喝咖啡吗" asks about coffee.
  const text = ROWS.reduce((left, { told }) => left.replace(told, ''), said);
  const named = medicinesNamed(text);
  const heard = askOf(text);
  const name =
    ASKS_FOR.find(([words]) => named.some(({ row }) => words.test(row.kind)))?.[1] ??
    (heard.share >= surely ? heard.name : undefined);
  if (!name || (OF_MEDICINE.has(name) && named.length)) return undefined;
  return { name, isOfTheirMedicines: OF_THEIR_OWN.has(name) && medicinesTaken(person).length > 0 };
}

type Row = (typeof ROWS)[number];
const MARK = /^[!~]/;

/** What their illnesses make of it: the gravest, and beside it what a second one adds. */
function saidBy(theirs: readonly Row[], ask: string): (readonly [Row, string])[] {
  for (const field of BY_GRAVITY) {
    const [first, ...more] = theirs.flatMap((row) =>
      row[field][ask] ? [[row, row[field][ask]] as const] : [],
    );
    if (!first) continue;
    const second = more.find(([, said]) => field === 'withCare' || !REFUSES.test(said));
    return second && field !== 'says' ? [first, second] : [first];
  }
  return [];
}

/** So like what others say to hear it nearly all mean just that; and where it sounds like nothing that all ask, from here on. */
const SAME = 0.85;
const ALIKE = 0.7;
const isMeant = ({ share, likeness }: OwnMatter, asksForMore: boolean): boolean =>
  likeness >= SAME || (!asksForMore && likeness >= ALIKE && share >= ALIKE);

export type SaidEveryday = {
  text: string;
  /** What they take may say it more exactly. */
  isOfTheirMedicines?: boolean;
};

/** What just they hear to what people ask every day; nothing where it is the same as for everybody. */
export function saidEveryday(text: string, person: Person): SaidEveryday | undefined {
  const { health = '', said = [], age } = person;
  const notes = health.split('；');
  const told = [health, ...said.map(withoutQuestions), age ? `${age}岁` : ''].filter(Boolean).join('；');
  const now = withoutQuestions(text);
  const theirs = ROWS.filter((row) => isAffirmed(told, row.told) || isAffirmed(now, row.told));
  if (!theirs.length) return undefined;
  const ask = askIn(text, person);
  const likest = ownMatterOf(
    text,
    theirs.map(({ name }) => name),
  );
  const own = likest && isMeant(likest, !!ask) ? likest : undefined;
  const answers = own
    ? [[theirs.find(({ name }) => name === own.ill)!, own.answer.replace(MARK, '')] as const]
    : ask
      ? saidBy(theirs, ask.name)
      : [];
  if (!answers.length) return undefined;
  return {
    text: answers
      .map(([row, answer]) => {
        const note = notes.find((one) => one.length <= LONGEST && isAffirmed(one, row.told));
        return `有「${note ?? row.name}」，${answer}`;
      })
      .join(''),
    isOfTheirMedicines: !own && ask?.isOfTheirMedicines,
  };
}

/** To leave out what somebody has takes more than to answer them by it. */
const CERTAIN = 0.85;
const ALWAYS_MATTERS = /孕|过敏|化疗|移植|透析|喂奶|哺乳/;

/** Whoever answers for everybody needs to know nothing of what plays no role here: "房颤" and a hot day. */
export function withoutWhatPlaysNoRole(text: string, person: Person): Person {
  const { health } = person;
  const ask = health && askIn(text, person, CERTAIN);
  if (!ask || ask.isOfTheirMedicines) return person;
  const mattersHere = (note: string) => {
    const rows = ROWS.filter(({ told }) => isAffirmed(note, told));
    return ALWAYS_MATTERS.test(note) || !rows.length || !rows.every(({ asOthers }) => asOthers.has(ask.name));
  };
  return { ...person, health: health.split('；').filter(mattersHere).join('；') };
}
