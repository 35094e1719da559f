import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { monthsOf } from '../person/ageTold';
import { aboutWhomItAsks, kinNamed, type Person } from '../person/person';
import { SIGNS } from './allSigns';
import { heardUrgency } from './heard';
import { SOON, type Sign, type Soon } from './sign';
import { WHOM, type Known, type Whom } from './whom';

type Told = { text: string; said?: string; person: Person };

const FOR_WHOM = ' · ';

/** "肚子疼" begins a talk: too little is told to say how soon. */
const SHORT = 5;
/** And what is not known by its name has to be likelier than that. */
const RATHER = 0.36;

/** What is known of whom somebody speaks, with what this sentence tells of them. */
function knownOf(said: string, person: Person): Known {
  // What its mother has is no child's.
  const isOfChild = kinNamed(said) === 'child' && person.group !== 'child';
  const { health = '', said: before = [], age } = isOfChild ? ({} as Person) : person;
  const months = monthsOf({ text: said, earlier: [], person });
  return {
    health: [aboutWhomItAsks(said), health, ...before].join('；'),
    age,
    months: months ?? (age && age * 12),
    group: kinNamed(said) ?? person.group,
  };
}

/** Where it is heard how soon they have to go, and not of what they tell. */
const BY_ITSELF: Partial<Record<Soon, Sign>> = {
  '120': { soon: '120', say: '这样不能等：马上打 120。', until: '别走动，别自己开车去，旁边留个人。' },
  now: {
    soon: 'now',
    say: '这样别在家等，现在就去急诊。',
    until: '叫人陪着，带上平时吃的药；人不对劲就打 120。',
  },
  today: { soon: 'today', say: '这个今天就去医院看一下。' },
};
export const isOfNothingKnown = (sign: Sign): boolean => BY_ITSELF[sign.soon] === sign;

const OF_MOTHERS: readonly string[] = ['怀孕', '刚生完', '刚流产', '喂奶', '在做试管'];
/** Of whom a sign tells that only they can have. */
function couldBe(whom: string, { group, months }: Known): boolean {
  if (/宝宝|孩子/.test(whom)) return group === 'child' && months === undefined;
  // Whoever takes lithium says so, or has said it; nobody says of waters that break that they are with child.
  return OF_MOTHERS.includes(whom) && group !== 'child' && group !== 'elder';
}

/** A fever is another sign with each of those whom it stands for; what only they can have tells of whom it is. */
const ARE_SEVERAL = new Set(
  Object.keys(SIGNS)
    .map((name) => name.split(FOR_WHOM)[0])
    .filter((sign, at, all) => all.indexOf(sign) !== at),
);

/**
 * What cannot wait of all that somebody says now, as if it were the first sentence, by what is known of them besides: a
 * fever after chemotherapy is another sign than a fever.
 */
export function urgentSign({ text, said = spokenByThemselves(text), person }: Told): Sign | undefined {
  const known = knownOf(said, person);
  const ofThem = Object.entries(WHOM).flatMap(([whom, isOf]) => (isOf(known) ? [whom] : []));
  const isTheirs = (name: string) => {
    const [sign, whom] = name.split(FOR_WHOM);
    // "宝宝才四十天，摸着烫" tells an age that nobody has reckoned.
    return (
      !whom ||
      ofThem.includes(whom) ||
      ((!ARE_SEVERAL.has(sign) || whom.endsWith('宝宝')) && couldBe(whom, known))
    );
  };
  const { soon, names, share } = heardUrgency(said);
  const name = names.find(isTheirs);
  // What is urgent with others alone can wait with them.
  const canWait = names.some((one) => ARE_SEVERAL.has(one.split(FOR_WHOM)[0]));
  // Who says so themselves needs no words of ours for it.
  const untold = ofThem.filter((whom) => !WHOM[whom as Whom]({ health: said }) && !said.includes(whom));
  return [
    name
      ? SIGNS[name]
      : soon && !canWait && said.length > SHORT && share >= RATHER
        ? BY_ITSELF[soon]
        : undefined,
    ...untold.map((whom) => signOf(heardUrgency(`${whom}，${said}`).names, whom)),
  ]
    .filter((sign) => !!sign)
    .sort((one, other) => SOON.indexOf(one.soon) - SOON.indexOf(other.soon))[0];
}

const signOf = (names: readonly string[], whom: string): Sign | undefined => {
  const name = names.find((one) => one.endsWith(FOR_WHOM + whom));
  return name ? SIGNS[name] : undefined;
};
