import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { learnedFrom } from '../learning/learnedFrom';
import { sendsBy } from '../urgency/soonSaid';
import { OWN, PLAIN } from './meanings';

/** What an answer for somebody ill comes down to: to be seen now or today, to leave something be, or that all is well. */
type Gist = 'now' | 'today' | 'not' | 'well';
const gistOf = (answer: string): Gist =>
  (['now', 'today'] as const).find((soon) => sendsBy(answer, soon)) ??
  (answer.startsWith('!') ? 'not' : 'well');

/** With one illness more can wait than with another. */
const signsIn = (text: string, whose: string): string[] => [...tokensOf(text), `「${whose}`];

const OF_EACH_PLAIN = 5;

const learned = learnedFrom({
  name: 'gist-for-ill',
  texts: () => [...OWN, ...PLAIN].flatMap(({ whose, answer, said }) => [whose, answer, ...said]),
  by: ['server/everyday/gistForIll.ts', 'server/urgency/soonSaid.ts'],
  learn: () =>
    learnSlowly(
      [
        ...OWN.flatMap(({ whose, answer, said }) =>
          said.map((one) => [gistOf(answer), signsIn(one, whose)] as const),
        ),
        // What is nothing with anybody is nothing with most illnesses.
        ...PLAIN.flatMap(({ answer, said }) =>
          said.slice(0, OF_EACH_PLAIN).map((one) => [gistOf(answer), tokensOf(one)] as const),
        ),
      ],
      () => 1,
    ),
  labelOf: (name) => name as Gist,
});

/** How likely each of them is for somebody with that illness, by what all who are ill hear. */
export const gistForIll = (text: string, ill: string): Record<Gist, number> => ({
  now: 0,
  today: 0,
  not: 0,
  well: 0,
  ...Object.fromEntries(guessBy(learned(), signsIn(text, ill)).map(({ label, share }) => [label, share])),
});
