import { ageAt, monthsAt } from '@/almanac/age';
import type { NineType } from '@/almanac/nineTypes';
import { calcBMI } from '@/body/weight/bodyRecord';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { unfitFor, type Unfit } from '@/hearing/unfit/unfitFor';
import type { Matter } from '@/hearing/unfit/untold';
import { MAY_I } from './mayI';
import { buildOf } from '../archive/bodyRecords';
import { familyOf, isShared, recordsFor, type FamilyMember } from '../archive/family';
import { judgedConstitution } from '../archive/inquiries';
import type { LifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { sharedWithFamily } from '../archive/sharedParts';
import type { OwnRecords, RecordStore } from '../core/records';
import { monthsOf } from './ageTold';
import { namesOf, relationsFor } from './familyNames';
import { healthNotes, healthTold, medicinesTold, type HealthNote } from './healthTold';
import { isChildKin, isElderKin, isKin, KIN, mentionsIn, type Kin } from './kin';
import { toldAbroadIn, toldIn } from './toldIn';
import {
  BRINGS_UP,
  ASKER,
  clausesOf,
  isSame,
  whoIsMeant,
  whoIsNamed,
  type Clause,
  type Meant,
} from './whoIsMeant';
import { withoutEnded } from './withoutEnded';
import { withoutFears } from './withoutFears';

/** Who needs other advice than others. */
export type Group = 'child' | 'elder' | 'expecting';

/** Whom a question is about, as far as it may be used for the answer. */
export type Person = {
  /** How a relative is spoken of; the user themselves have none here. */
  name?: string;
  group?: Group;
  state?: LifeState;
  constitution?: NineType;
  /** Where they live, such as "浙江省 杭州市 滨江区". */
  place?: string;
  /** Illnesses, medicines, allergies and what else they cannot have, one entry each, as it was written down. */
  health?: string;
  /** What the user told of themselves some weeks ago, and may have passed since. */
  lately?: readonly string[];
  /** All that the user has told of themselves, with the page where each stands. */
  notes?: readonly HealthNote[];
  /** The medicines that they take now, as they were written down; undefined where nobody has said anything of any. */
  medicines?: readonly string[];
  /** Whom the question is about; undefined as long as nobody was named, not even the asker. */
  meant?: Meant;
  /** What the question itself says of them, and of nobody else. */
  tells?: string;
  /** What was said of them before, the latest first. */
  said?: readonly string[];
  /** In whole years; 0 is a baby. */
  age?: number;
  /** The same in whole months: what a baby must not wait for goes by them. */
  months?: number;
  gender?: string;
  bmi?: number;
  /** The user wants an answer without anything of theirs. */
  isWithheld?: true;
};

export const WITHHELD = '这次照你的选择，没有看个人信息。把咨询人换回「本人」，我就能按你的情况来说。';

const SELF = '本人';

/** Of what was asked before these, only what tells something of somebody still counts. */
const MOST_HEEDED = 20;

/** Whose records are asked; without `records` relatives with an account of their own are known by name alone. */
export type Asker = { own: OwnRecords; records?: RecordStore };

/** What an archive holds of somebody's health: what is so, and what may have passed. */
function toldOfHealth(own: OwnRecords, now = new Date()) {
  const notes = healthNotes(own, now);
  const [lately, lasting] = [true, false].map((isOver) =>
    notes.filter(({ mayBeOver = false }) => mayBeOver === isOver).map(({ text }) => text),
  );
  return { notes, lately, health: lasting.join('；') };
}

/** What is known of the user themselves, for whatever is advised to them. */
export function personOf(own: OwnRecords, now = new Date()): Person {
  const told = toldOfHealth(own, now);
  return {
    ...told,
    group: isExpecting(told.health) ? 'expecting' : undefined,
    state: lifeStateNow(own),
    constitution: judgedConstitution(own),
    place: own.one<Profile>('profile').read()?.current_region,
    medicines: medicinesTold(own, now),
    ...figuresOf(own),
  };
}

/** What somebody cannot have and should not do, from all that is known of them and what they say now. */
export const unfitOf = (
  { name, health = '', lately = [], said = [], group, age, months, bmi, meant }: Person,
  words: readonly string[] = [],
  untold?: readonly Matter[],
): Unfit => {
  // "儿子给买的褪黑素能吃不" is asked by no child.
  const isGrown = name ? isOfAge(age) : !!meant?.self && !meant.others.length && group !== 'child';
  return unfitFor({
    words: [
      ...[...words, ...said]
        .map(withoutFears)
        .map((text) => (isGrown ? text.replace(OWN_CHILD, '家人') : text)),
      group ? WORDS_FOR[group] : '',
    ],
    notes: [...health.split('；'), ...lately],
    age,
    months,
    bmi,
    untold,
  });
};

/** By their parents they are called so for life. */
const OWN_CHILD = /女儿|闺女|儿子|孩子|小孩|娃|孙子|孙女/g;

const WORDS_FOR: Record<Group, string> = { child: '孩子', elder: '老人', expecting: '怀孕' };

export const groupNamed = (text: string): Group | undefined =>
  isExpecting(text) && !BRINGS_UP.test(text) && isExpecting(aboutWhomItAsks(text))
    ? 'expecting'
    : kinNamed(text);

/** Of whom a sentence is: within a talk they need not be named, and "他爸怕有辐射" is still of the child. */
export const groupMeant = (text: string, { meant, group }: Person): Group | undefined =>
  meant ? group : (groupNamed(text) ?? group);

/** "我怀孕了，儿子发烧怎么办" asks about him. */
export const aboutWhomItAsks = (text: string): string =>
  partsAbout(clausesOf(text), whoIsMeant(text)).join('');

/** "我能喝酒吗", and not "能给他喝吗" */
const MAY_HAVE = new RegExp(
  `(?:我|[他她]|${KIN})(?:自己|现在|今晚|晚上|今天|也|还|就)*(?:${MAY_I})(?:再|也|还)*[吃喝]`,
);
/** Two of whom what one has is the other's too. */
const CONCERNS_BOTH = /[孕怀胎]|喂奶|哺乳|母乳|我们|咱|[俩都]|一起/;

/** "吃了老公的头孢" and "老公的头孢刚吃了" tell of the writer. */
const TAKEN_FROM = new RegExp(`[吃喝服用][^，。]{0,40}${KIN}|${KIN}(?:给|的)`);

/** "老公吃头孢，我能喝酒吗" asks for one who takes nothing. What a child has may come from whoever nurses it. */
export function aboutWhoMayHave(text: string): string {
  const clauses = clausesOf(text);
  const isApart =
    MAY_HAVE.test(clauses.at(-1)?.text ?? '') &&
    !CONCERNS_BOTH.test(text) &&
    clauses.every(({ others, text: said }) => !others.some(isChildKin) && !TAKEN_FROM.test(said));
  return isApart ? partsAbout(clauses, whoIsMeant(text)).join('') : text;
}

/** The same by the relatives alone. */
export const kinNamed = (text: string): Group | undefined => groupOfKin(whoIsMeant(text).others);

function groupOfKin(others: readonly Kin[]): Group | undefined {
  if (others.some(isChildKin)) return 'child';
  return others.some(isElderKin) ? 'elder' : undefined;
}

/**
 * Whom somebody's questions are about, one after the other: what they have told themselves is gone through once.
 * `chosen` is the app's choice: "none", "本人" or a relative's name. Whom the question itself names goes before it.
 * `said` is what was asked before, the latest first.
 */
export function personAsked({ own, records }: Asker) {
  const family = familyOf(own).list({ oldestFirst: true });
  const byRelation = relationsFor(family);
  let self: Person | undefined;

  const personMeant = (chosen: string, question: string, said: readonly string[]): Person => {
    const [recent, older] = [said.slice(0, MOST_HEEDED), said.slice(MOST_HEEDED)];
    const [asked, ...heard] = [question, ...recent].map(byRelation);
    const { clauses, before } = spokenIn(heard);
    const named = whoIsNamed(asked, before);
    const meant = named ?? ASKER;
    const now = partsAbout(clausesOf(asked, before), meant).join('');
    const toldLongAgo = older.flatMap((text) => toldIn(byRelation(text)));
    const told = [
      ...clauses.map((one) => partsAbout(one, meant).join('')).filter(Boolean),
      ...new Set(partsAbout(toldLongAgo, meant)),
      ...new Set(meant.self ? older.flatMap(toldAbroadIn) : []),
    ];
    const group =
      isExpecting(now, ...told) && !BRINGS_UP.test(question) ? 'expecting' : groupOfKin(meant.others);

    const spoken = { meant: named, tells: now, said: told };
    if (chosen === 'none' && !question.includes('我自己')) return { group, ...spoken, isWithheld: true };
    const picked = family.filter(({ name, relation }) => name === chosen || relation === chosen);
    // "小满花生过敏", and then "能吃花生酱吗"
    const naming =
      [question, ...recent].find((_, at) => mentionsIn([asked, ...heard][at]).length) ?? question;
    const relatives = meant.others.length ? membersMeant(family, meant.others, naming) : picked;
    // The app was set to somebody who has left the archive: the user's own data is not theirs.
    const isNobody =
      !meant.others.length && !picked.length && chosen !== SELF && !question.includes('我自己');
    if (!relatives.length || question.includes('我自己')) {
      const isOther = (meant.others.length > 0 && !isKeptForThem(meant, own)) || isNobody;
      if (isOther) return { group, ...spoken, health: meant.self && !isNobody ? healthTold(own) : undefined };
      self ??= personOf(own);
      return { ...self, ...spoken, group: group ?? self.group };
    }
    const archives = relatives.map((member) => archiveOf({ own, records }, member));
    const [first] = relatives;
    const theirs = archives[0];
    const theirNotes = [...archives, meant.self && meant.others.length ? own : undefined].flatMap(
      (archive) => (archive ? toldOfHealth(archive) : []),
    );
    const health = theirNotes.flatMap((one) => one.health || []).join('；');
    return {
      ...spoken,
      group: groupOf(first) ?? (isExpecting(health) ? 'expecting' : isGrownUp(first) ? undefined : group),
      name: relatives.length === 1 ? first.name : undefined,
      place: first.currentPlace,
      health,
      lately: theirNotes.flatMap(({ lately }) => lately),
      medicines: theirs && medicinesTold(theirs),
      gender: first.gender,
      age: ageOfMember(first),
      months: monthsAt(first.birthTime, new Date()),
      ...(theirs && { state: lifeStateNow(theirs), ...known(figuresOf(theirs)) }),
    };
  };

  return (chosen: string, question: string, earlier: readonly string[] = []): Person => {
    const person = personMeant(chosen, question, earlier);
    const { tells = '', said = [], health } = person;
    // What the archive holds was told before all this.
    const all = [tells, ...said.map(withoutFears), ...(health?.split('；') ?? [])].map((text) => ({ text }));
    const [now, ...left] = withoutEnded(all).map(({ text }) => text);
    const kept = left.slice(said.length).filter(Boolean).join('；');
    const isOver = isExpecting(health ?? '') && !isExpecting(now, ...left);
    const before = said.map((text) => ({ text }));
    return {
      ...person,
      months: person.group === 'child' ? monthsOf({ text: tells, earlier: before, person }) : person.months,
      group: isOver && person.group === 'expecting' ? undefined : person.group,
      tells: now,
      said: left.slice(0, said.length),
      health: health === undefined ? undefined : kept,
    };
  };
}

/** What somebody has from childhood on. */
const FROM_CHILDHOOD =
  /苯丙酮|PKU|血友病|癫痫|长QT|先天|先心|法洛|蚕豆病|G6PD|地中海贫血|地贫|脑瘫|肌营养不良|肌萎缩|成骨不全|川崎|1型糖尿病|一型糖尿病|代谢病|酸血症|糖原|尿素循环|遗传|尿崩|镰状|胆道闭锁|多动症|自闭|孤独症|唐氏|生长激素|心肌病|肾病综合征|白血病|血小板|紫癜|再生障碍|再障|脑积水|分流|哮喘|(?:花生|坚果|牛奶|奶制品|鸡蛋|小麦)过敏/i;

/** With these nobody writes of themselves any more. */
const WRITES_NOTHING = /痴呆|阿尔茨海默|失智/;

/**
 * "孩子能喝无糖可乐吗", of an archive that holds no child: parents keep it for the child itself. Where no year of birth says
 * so, what somebody has from childhood on does. "我妈好几天没大便" is asked by whoever looks after her.
 */
function isKeptForThem({ self, others }: Meant, own: OwnRecords): boolean {
  if (!self && others.every(isElderKin)) return WRITES_NOTHING.test(healthTold(own));
  if (self || !others.every(isChildKin)) return false;
  const { age } = figuresOf(own);
  return age === undefined ? FROM_CHILDHOOD.test(healthTold(own)) : !isOfAge(age);
}

/** A relative's archive, as far as the user may see it. */
function archiveOf({ own, records }: Asker, member: FamilyMember & { id: string }): OwnRecords | undefined {
  if (!member.userId) return recordsFor(own, member.id);
  if (records && isShared({ records }, member)) return sharedWithFamily(records.of(member.userId));
  return member.enteredAs && recordsFor(own, member.id);
}

/** Of several children all may be meant, unless one is named. */
function membersMeant<Member extends FamilyMember>(
  family: readonly Member[],
  others: readonly Kin[],
  question: string,
): Member[] {
  const named = family.filter((member) => namesOf(member).some((name) => question.includes(name)));
  return others.flatMap((kin) => {
    const all = family.filter(({ relation }) => isKin(relation, kin));
    const called = named.filter((member) => all.includes(member) || !mentionsIn(member.relation).length);
    return called.length ? called : all;
  });
}

/** What a text says of its writer and of nobody else, clause by clause. */
export const saidOfSelf = (family: readonly FamilyMember[], text: string): string[] =>
  clausesOf(relationsFor(family)(text))
    .filter(({ self, others }) => self && !others.length)
    .map((clause) => clause.text);

/** Of what was asked before, the latest first, whom each part is about, and who was spoken of last. */
function spokenIn(said: readonly string[]): { clauses: readonly Clause[][]; before?: Meant } {
  let before: Meant | undefined;
  const clauses = said.toReversed().map((text) => {
    const parts = clausesOf(text, before);
    before = whoIsNamed(text, before);
    return parts;
  });
  return { clauses: clauses.toReversed(), before };
}

/** What is said about these people. What a faith forbids holds for a family, whoever says so. */
const partsAbout = (clauses: readonly Clause[], meant: Meant): string[] =>
  clauses
    .filter(
      (clause) =>
        isSame(clause, meant) ||
        (clause.self && OF_FAITH.test(clause.text) && !meant.others.includes('别人')),
    )
    .map((clause) => clause.text);

const OF_FAITH = /回族|清真|穆斯林|犹太|洁食/;

const known = <Figures extends object>(figures: Figures): Partial<Figures> =>
  Object.fromEntries(Object.entries(figures).filter(([, value]) => value)) as Partial<Figures>;

function figuresOf(own: OwnRecords): Pick<Person, 'age' | 'gender' | 'bmi'> {
  const { age, gender, weightKg = 0, heightCm } = buildOf(own);
  return { age, gender, bmi: calcBMI(weightKg, heightCm) || undefined };
}

const ageOfMember = ({ birthTime }: FamilyMember) => ageAt(birthTime, new Date());

const isOfAge = (age = 0) => age >= 14;
const isGrownUp = (member: FamilyMember) => isOfAge(ageOfMember(member));

function groupOf(member: FamilyMember): Group | undefined {
  const age = ageOfMember(member);
  if (age === undefined) return undefined;
  if (age < 14) return 'child';
  return age >= 60 || (age >= 50 && mentionsIn(member.relation)[0]?.kin.some(isElderKin))
    ? 'elder'
    : undefined;
}
