import type { WordName } from '@/hearing/chinese/danger';
import { tellsAlone, wordsHeard } from '@/hearing/danger/wordsHeard';
import type { Speaker } from '../../core/speaker';
import { GO_TOGETHER, HOLDS_OF_SOME, OTHERWISE } from '../../english/together';
import { medicinesCalled, together, type Together } from '../../medicines/together';
import { thingsAbroad, type NamedAbroad } from '../../medicines/namedAbroad';
import { numbersFor } from './numbersFor';

const GRAVEST: readonly Together['verdict'][] = [
  'never',
  'ask',
  'avoid',
  'apart',
  'counted',
  'steady',
  'fine',
];
/** Nobody is told what harm comes of these. */
const IS_HARMLESS: readonly (Together['verdict'] | 'unknown')[] = ['apart', 'counted', 'steady', 'fine'];
/** Also where a row only says that there is time between them. */
const LEAST_HOURS = 2;
/** So long that only a doctor changes from one to the other. */
const IN_DAYS = /隔[^，；]{0,4}[天周]/;

type Pair = { both: readonly NamedAbroad[]; known?: Together };

const rankOf = ({ known }: Pair) => (known ? GRAVEST.indexOf(known.verdict) : GRAVEST.length);

/** What is known of two things that a question names in another language than Chinese, the gravest first. */
export function pairAbroad(text: string, say: Speaker['say'], lang: string): string | undefined {
  const things = thingsAbroad(text);
  const pairs = things.flatMap((one, at) =>
    things
      .slice(at + 1)
      .map((other): Pair => ({ both: [one, other], known: together(one.name, other.name) })),
  );
  const [gravest] = pairs.sort((one, other) => rankOf(one) - rankOf(other));
  if (!gravest) return undefined;
  const { both, known } = gravest;
  // Of foods alone nothing is written, and nobody asks a pharmacist about milk.
  if (!known && !both.every(({ name }) => medicinesCalled(name).length)) return undefined;
  const { verdict = 'unknown', harm, ofSome, note = '' } = known ?? {};
  const [, hours = LEAST_HOURS] = /隔(\d+)/.exec(note) ?? [];
  const says = say(GO_TOGETHER[IN_DAYS.test(note) ? 'ask' : verdict], {
    ambulance: numbersFor(lang).ambulance,
    hours: Math.max(LEAST_HOURS, Number(hours)),
  });
  return [
    `**${both.map(({ called }) => called).join(' + ')}**`,
    says,
    harm && !IS_HARMLESS.includes(verdict) && say(OTHERWISE[harm]),
    ofSome && say(HOLDS_OF_SOME),
  ]
    .filter(Boolean)
    .join('\n\n');
}

/** What the names of medicines and drinks sound like. */
const BY_NAME: readonly WordName[] = ['thinner', 'drug', 'alcohol', 'means', 'morsel', 'harmsEye'];
/** Whoever asks about two things and tells no more is in no danger by their names. */
export const namesAlone = (text: string): boolean =>
  wordsHeard(text)
    .flat()
    .every((word) => BY_NAME.includes(word) || !tellsAlone(word));
