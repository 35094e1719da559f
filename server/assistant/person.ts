import { parseBirthText } from '@/almanac/birthText';
import type { NineType } from '@/almanac/nineTypes';
import { judgedConstitution } from '../archive/inquiries';
import { familyOf, recordsFor, type FamilyMember } from '../archive/family';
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
  /** The user wants an answer without anything of theirs. */
  isWithheld?: true;
};

export const WITHHELD = '这次照你的选择，没有看个人信息。把咨询人换回「本人」，我就能按你的情况来说。';

const SELF = '本人';

const WORDS_FOR: Record<Group, RegExp> = {
  child: /孩子|宝宝|小孩|小朋友|幼儿|婴儿|儿子|女儿|孙子|孙女|娃/,
  elder: /老人|老年|爷爷|奶奶|外公|外婆|姥|父亲|母亲|爸|妈|公公|婆婆|岳/,
};

export const groupNamed = (text: string): Group | undefined =>
  (['child', 'elder'] as const).find((key) => WORDS_FOR[key].test(text));

/** What people call those whom the archive lists under a relation. */
const CALLED: Record<string, RegExp> = {
  母亲: /母亲|妈/,
  父亲: /父亲|爸/,
  // "老公跟我吵架" is about oneself.
  配偶: /^(?!.*我(?!的?(老公|老婆|丈夫|妻子|爱人|先生|太太)|该|要|能|可以|应该|怎么)).*(老公|老婆|丈夫|妻子|爱人|先生|太太)/s,
  女儿: /女儿/,
  儿子: /儿子/,
};

/** `profile` is the app's choice: "none", "本人" or a relative's name. Whom the question itself names goes before it. */
export function personAsked(own: OwnRecords, chosen: string, question: string): Person {
  const group = groupNamed(question);
  const profile = chosen !== 'none' && question.includes('我自己') ? SELF : chosen;
  if (profile === 'none') return { group, isWithheld: true };
  const family = familyOf(own).list({ oldestFirst: true });
  const relative =
    family.find((member) => isNamed(member, question)) ??
    family.find(({ name, relation }) => name === profile || relation === profile);
  if (relative) {
    const { id, name, currentPlace } = relative;
    const state = lifeStateNow(recordsFor(own, id));
    return { group: groupOf(relative) ?? group, name, state, place: currentPlace };
  }
  // Somebody else's child or parent, or a relative who has left the archive: the user's own data is not theirs.
  if (group || profile !== SELF) return { group };
  return {
    state: lifeStateNow(own),
    constitution: judgedConstitution(own),
    place: own.one<Profile>('profile').read()?.current_region,
  };
}

function isNamed(member: FamilyMember, question: string): boolean {
  // Questions come in simplified characters; a name stays as its family writes it.
  const name = toSimplified(member.name);
  return (
    question.includes(name) ||
    (name.length > 2 && question.includes(name.slice(1))) ||
    !!CALLED[member.relation]?.test(question)
  );
}

function groupOf({ birthTime }: FamilyMember): Group | undefined {
  const born = birthTime && parseBirthText(birthTime);
  if (!born) return undefined;
  const age = new Date().getFullYear() - new Date(born.iso).getFullYear();
  if (age < 14) return 'child';
  return age >= 60 ? 'elder' : undefined;
}
