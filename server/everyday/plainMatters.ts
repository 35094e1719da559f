import { kept } from '../learning/kept';
import { addTo, DIMENSIONS, dot } from '../topics/meaning/learnMeanings';
import { remembered } from '@/hearing/remembered';
import { aboutWhat, mayBeMeant, type About, type Matter } from './matters';
import { howGood } from './howGood';
import { inCommon, meaningOf, MEANINGS, PLAIN, textsLearned } from './meanings';

/** In whole numbers all of it has room in memory. */
const WHOLE = 127;
const inWhole = (text: string): number[] => Array.from(meaningOf(text), (part) => Math.round(part * WHOLE));

/** Matter by matter what its answer means, and then each of its sentences. */
const reckoned = kept({
  name: 'plain-matters',
  after: MEANINGS,
  texts: textsLearned,
  by: ['server/topics/meaning/*.ts', 'server/everyday/plainMatters.ts'],
  learn: () => ({
    // As they were then: a running service goes by older texts while new ones are learned.
    matters: PLAIN,
    meanings: Int8Array.from(PLAIN.flatMap(({ answer, said }) => [answer, ...said].flatMap(inWhole))),
  }),
  open: openMatters,
});

type Known = Matter & {
  says: Int8Array;
  heard: readonly Int8Array[];
  /** What all of its sentences mean together. */
  usually: Float32Array;
  about?: About;
};

function openMatters({ matters, meanings }: { matters: readonly Matter[]; meanings: Int8Array }): Known[] {
  let at = 0;
  const next = () => meanings.subarray(at, (at += DIMENSIONS));
  return matters.map((matter) => {
    const says = next();
    const heard = matter.said.map(next);
    const usually = new Float32Array(DIMENSIONS);
    for (const one of heard) addTo(usually, one, 1 / heard.length / WHOLE);
    return { ...matter, says, heard, usually };
  });
}

/** How much each tells of what is meant: the likest sentence, what all of them say, and the answer. */
const TELLS = { said: 6.7, usually: 11.2, answer: 9.9 };
/** So much weighs that it is none of them. */
const NONE = 14;
/** Those that are less likely by what all of their sentences say are not looked at. */
const MOST = 120;

/** Only of so many it is looked up what they are about for certain. */
const LIKELY = 24;

export type PlainMatter = {
  answer: string;
  /** How much what somebody says is like what others say to hear it: 1 for the same. */
  likeness: number;
  /** How likely just this is meant, and how good it is for whoever asks, of 1. */
  share: number;
  good: number;
};

/** What somebody may ask as anybody does, whatever they have: the likeliest first. */
export const plainMattersOf = remembered(
  (text): readonly PlainMatter[] => {
    const meaning = meaningOf(text);
    const isMeant = mayBeMeant(text);
    const likely = reckoned()
      .map((matter) => ({
        matter,
        near:
          TELLS.usually * dot(meaning, matter.usually) + (TELLS.answer * dot(meaning, matter.says)) / WHOLE,
      }))
      .sort((one, other) => other.near - one.near)
      .slice(0, MOST)
      .map(({ matter, near }) => {
        const like = Math.max(...matter.heard.map((one) => dot(meaning, one))) / WHOLE;
        return { matter, likeness: like, weight: Math.exp(near + TELLS.said * like - NONE) };
      })
      .sort((one, other) => other.weight - one.weight)
      .filter(({ matter }, at) => at >= LIKELY || isMeant((matter.about ??= aboutWhat(matter))));
    const sum = likely.reduce((all, { weight }) => all + weight, 1);
    return likely.slice(0, BEST).map(({ matter: { answer, said, says }, likeness: like }) => {
      // What says nearly the same speaks for it, and not against.
      const near = likely
        .slice(0, NEAR)
        .reduce((all, one) => all + one.weight * alike(says, one.matter.says), 0);
      const share = Math.min(1, near / sum);
      const covers = inCommon(text, [answer, ...said].join('，'));
      return {
        answer,
        likeness: like,
        share,
        good: howGood('plain', { likeness: like, share, covers }),
      };
    });
  },
  { mostSigns: 20_000 },
);

const BEST = 3;
const NEAR = 8;
/** From this likeness on two answers have something in common. */
const ALIKE = 0.5;
const alike = (one: Int8Array, other: Int8Array): number =>
  Math.max(0, (dot(Float32Array.from(one), other) / WHOLE ** 2 - ALIKE) / (1 - ALIKE));
