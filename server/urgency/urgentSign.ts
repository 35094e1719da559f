import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { monthsOf } from '../person/ageTold';
import { aboutWhomItAsks, kinNamed, type Person } from '../person/person';
import { SIGNS } from './allSigns';
import { heardUrgency } from './heard';
import { SOON, type Sign, type Soon } from './sign';
import { WHOM, type Known } from './whom';

type Told = { text: string; said?: string; person: Person };

const FOR_WHOM = ' · ';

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

/** Where it is heard that somebody has to go within the hour, and not of what they tell. */
const BY_ITSELF: Partial<Record<Soon, Sign>> = {
  '120': { soon: '120', say: '这样不能等：马上打 120。', until: '别走动，别自己开车去，旁边留个人。' },
  now: {
    soon: 'now',
    say: '这样别在家等，现在就去急诊。',
    until: '叫人陪着，带上平时吃的药；人不对劲就打 120。',
  },
};
export const isOfNothingKnown = (sign: Sign): boolean => BY_ITSELF[sign.soon] === sign;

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
  const signIn = (heard: string, isTheirs: (whom: string, sign: string) => boolean) => {
    const { soon, names } = heardUrgency(heard);
    const name = names.find((one) => {
      const [sign, whom] = one.split(FOR_WHOM);
      return !whom || isTheirs(whom, sign);
    });
    return name ? SIGNS[name] : soon && !names.length ? BY_ITSELF[soon] : undefined;
  };
  // Who says so themselves needs no words of ours for it.
  const untold = ofThem.filter((whom) => !said.includes(whom));
  return [
    signIn(said, (whom, sign) => ofThem.includes(whom) || !ARE_SEVERAL.has(sign)),
    ...untold.map((whom) => signOf(heardUrgency(`${whom}，${said}`).names, whom)),
  ]
    .filter((sign) => !!sign)
    .sort((one, other) => SOON.indexOf(one.soon) - SOON.indexOf(other.soon))[0];
}

const signOf = (names: readonly string[], whom: string): Sign | undefined => {
  const name = names.find((one) => one.endsWith(FOR_WHOM + whom));
  return name ? SIGNS[name] : undefined;
};
