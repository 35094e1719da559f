import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { remembered } from '@/hearing/remembered';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../learning/headingsIn';
import { CRIES, HEARD_BY, heardUrgency } from './heard';

/** A talk a line, and behind each sentence what a physician says by then: go now (`#U`), it can wait (`#C`), or either (`#E`). */
const TALKS = join(import.meta.dirname, 'talks');

const URGENT = 'U';
const EITHER = 'E';

type Moment = { said: readonly string[]; mark: string };

const momentsIn = (talk: string): Moment[] => {
  const told = talk.split('|').map((one) => one.split('#').map((part) => part.trim()));
  return told.map(([, mark], at) => ({ said: told.slice(0, at + 1).map(([said]) => said), mark }));
};

const talks = (): string[] =>
  globSync('*.txt', { cwd: TALKS })
    .sort()
    .flatMap((file) => readFileSync(join(TALKS, file), 'utf8').split('\n').filter(Boolean));

/** Each cry for help is a talk of one sentence. */
const cries = (): string[] =>
  headingsIn(CRIES).flatMap(({ questions }) => questions.map((cry) => `${cry} #${URGENT}`));

/** From surely not to surely. */
const STEPS = 10;
const SUREST = Math.log(100);
const stepOf = (share: number): number =>
  Math.round((Math.log((share + 0.01) / (1.01 - share)) / SUREST + 1) * (STEPS / 2));

/** What was said last (`>`) and just before (`<`), all that was told, and how urgent each sentence sounds by itself (`#`). */
function signsIn(said: readonly string[]): string[] {
  const [last, before = ''] = said.toReversed();
  const each = said.map((one) => heardUrgency(one).within);
  const now = each.at(-1)!;
  const most = Math.max(...each.map((one) => one.now));
  const sounds = [now['120'], now.now, now.today, most].flatMap((share, at) =>
    Array.from({ length: stepOf(share) + 1 }, (_, step) => `#${at}${step}`),
  );
  return [
    ...sounds,
    ...tokensOf(last).map((token) => `>${token}`),
    ...tokensOf(before).map((token) => `<${token}`),
    ...tokensOf(said.join('，')),
  ];
}

/** How a sentence sounds tells more than any of its words. */
const loudnessOf = (sign: string): number => (sign.startsWith('#') ? 3 : 1);

const learnedUrgency = learnedFrom({
  name: 'urgent-talk',
  after: 'how-soon',
  texts: () => [...talks(), ...HEARD_BY.texts()],
  by: [...HEARD_BY.by, 'server/urgency/urgentTalk.ts'],
  learn: () =>
    learnSlowly(
      [...talks(), ...cries()]
        .flatMap(momentsIn)
        .flatMap(({ said, mark }) => (mark === EITHER ? [] : [[mark, signsIn(said)] as const])),
      loudnessOf,
    ),
  labelOf: (name) => name,
});

const heard = remembered(
  (said) => guessBy(learnedUrgency(), signsIn(said.split('\n'))).find(({ label }) => label === URGENT)!,
  { mostSigns: 50_000 },
);

/** How likely somebody has to be seen within the hour, by all that was told of them in a talk, the latest last. */
export const urgencyOf = (said: readonly string[]): number =>
  heard(said.map((one) => one.replaceAll('\n', ' ')).join('\n')).share;
