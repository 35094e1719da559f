import { parseBirthText } from '@/almanac/birthText';
import type { NineType } from '@/almanac/nineTypes';
import { calcBMI } from '@/body/weight/bodyRecord';
import { isExpecting } from '@/core/emergency/isExpecting';
import { judgedConstitution } from '../archive/inquiries';
import { familyOf, recordsFor, SPOUSE_RELATION, type FamilyMember } from '../archive/family';
import { buildOf } from '../archive/bodyRecords';
import { healthTold } from '../archive/healthTold';
import type { LifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { lifeStateNow } from '../archive/scores/lifeScores';
import type { OwnRecords } from '../core/records';
import { toSimplified } from './characters';
import type { Group } from './topics/topic';

/** Whom a question is about, as far as it may be used for the answer. */
export type Person = {
  /** How a relative is spoken of; the user themselves have none here. */
  name?: string;
  group?: Group;
  state?: LifeState;
  constitution?: NineType;
  /** Where they live, such as "浙江省 杭州市 滨江区". */
  place?: string;
  /** Illnesses, medicines and allergies, in the words in which they were written down. */
  health?: string;
  /** In whole years. */
  age?: number;
  bmi?: number;
  /** The user wants an answer without anything of theirs. */
  isWithheld?: true;
};

export const WITHHELD = '这次照你的选择，没有看个人信息。把咨询人换回「本人」，我就能按你的情况来说。';

const SELF = '本人';

const WORDS_FOR = {
  child: /孩子|宝宝|小孩|小朋友|幼儿|婴儿|儿子|女儿|孙子|孙女|娃/,
  elder: /老人|老年|爷爷|奶奶|外公|外婆|姥|父亲|母亲|爸|妈|公公|婆婆|岳/,
};

/** "想要孩子" and "生完孩子掉头发" are about the parent. */
const AS_PARENT =
  /(?:要|没有?|备|生(?:完|了|过|下)?|带|养)个?(?:孩子|宝宝|小孩|娃)(?=[，。？?]|太|很|好|真|累|$|以?后|需要|掉)/g;

export const groupNamed = (text: string): Group | undefined => {
  const said = text.replace(AS_PARENT, '');
  return isExpecting(text)
    ? 'expecting'
    : (['child', 'elder'] as const).find((key) => WORDS_FOR[key].test(said));
};

const SPOUSE = '老公|老婆|丈夫|妻子|爱人|先生|太太|媳妇';
const OTHERS = `${SPOUSE}|哥|弟|姐|妹|嫂|朋友|闺蜜|同事|同学`;

/** "老公跟我吵架" is about oneself. */
const isAbout = (names: string) =>
  new RegExp(`^(?!.*我(?!(家|们)?的?(${names})|该|要|能|可以|应该|怎么)).*(${names})`, 's');

/** What people call those whom the archive lists under a relation. */
const CALLED: readonly (readonly [relation: RegExp, words: RegExp])[] = [
  [/^(妈妈|母亲)$/, /母亲|妈/],
  [/^(爸爸|父亲)$/, /父亲|爸/],
  [SPOUSE_RELATION, isAbout(SPOUSE)],
  [/^女儿$/, /女儿/],
  [/^儿子$/, /儿子/],
];

const ABOUT_OTHER = isAbout(OTHERS);

/**
 * `chosen` is the app's choice: "none", "本人" or a relative's name. Whom the question itself names goes before it.
 * `said` is what was asked before, the latest first: whoever said that she is expecting still is.
 */
export function personAsked(
  own: OwnRecords,
  chosen: string,
  question: string,
  said: readonly string[] = [],
): Person {
  const isOther = ABOUT_OTHER.test(question);
  const saidOfThem = said.filter((before) =>
    ABOUT_OTHER.test(before) ? isOther || !question.includes('我') : !isOther,
  );
  const group = groupNamed(question) ?? (isExpecting(...saidOfThem) ? 'expecting' : undefined);
  const profile = chosen !== 'none' && question.includes('我自己') ? SELF : chosen;
  if (profile === 'none') return { group, isWithheld: true };
  const family = familyOf(own).list({ oldestFirst: true });
  const relative =
    family.find((member) => isNamed(member, question)) ??
    family.find(({ name, relation }) => name === profile || relation === profile);
  if (relative) {
    const { id, name, currentPlace } = relative;
    const theirs = recordsFor(own, id);
    const health = healthTold(theirs);
    return {
      group: groupOf(relative) ?? (isExpecting(health) ? 'expecting' : group),
      name,
      state: lifeStateNow(theirs),
      place: currentPlace,
      health,
      ...figuresOf(theirs),
    };
  }
  // Somebody else's child or parent, or a relative who has left the archive: the user's own data is not theirs.
  if (group === 'child' || group === 'elder' || isOther || profile !== SELF) return { group };
  const health = healthTold(own);
  return {
    group: group ?? (isExpecting(health) ? 'expecting' : undefined),
    state: lifeStateNow(own),
    constitution: judgedConstitution(own),
    place: own.one<Profile>('profile').read()?.current_region,
    health,
    ...figuresOf(own),
  };
}

function figuresOf(own: OwnRecords): Pick<Person, 'age' | 'bmi'> {
  const { age, weightKg = 0, heightCm } = buildOf(own);
  return { age, bmi: calcBMI(weightKg, heightCm) || undefined };
}

function isNamed(member: FamilyMember, question: string): boolean {
  // Questions come in simplified characters; a name stays as its family writes it.
  const name = toSimplified(member.name);
  return (
    question.includes(name) ||
    (name.length > 2 && question.includes(name.slice(1))) ||
    CALLED.some(([relation, words]) => relation.test(member.relation) && words.test(question))
  );
}

function groupOf({ birthTime }: FamilyMember): Group | undefined {
  const born = birthTime && parseBirthText(birthTime);
  if (!born) return undefined;
  const age = new Date().getFullYear() - new Date(born.iso).getFullYear();
  if (age < 14) return 'child';
  return age >= 60 ? 'elder' : undefined;
}
