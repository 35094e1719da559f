import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Medicine } from '../medicines/medicine';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { headingsIn } from '../topics/askedAbout';
import { likeness, meaningsFrom } from '../topics/meaning/meaningOf';
import { answersWritten, writtenTexts } from '../topics/meaning/writtenTexts';

/** What only people with an illness ask: below each answer how they say it, a sentence a line. */
const OWN = join(import.meta.dirname, 'own');

type Matter = { ill: string; answer: string; said: readonly string[] };

export const MATTERS: readonly Matter[] = globSync('*.txt', { cwd: OWN })
  .sort()
  .flatMap((file) => headingsIn(join(OWN, file)))
  .flatMap(({ name, sorted }) =>
    [...Map.groupBy(sorted, ([answer]) => answer)].map(([answer, lines]) => ({
      ill: name,
      answer,
      said: lines.map(([, line]) => line),
    })),
  );

/** Their words are learned beside those of all topics, which go by their own. */
const { learned: learnedMeanings, meaningOf } = meaningsFrom({
  name: 'own-matters',
  lessons: () => ({
    texts: [...MATTERS.flatMap(({ answer, said }) => [answer, said.join('，')]), ...writtenTexts()],
    answers: [
      ...answersWritten(),
      MATTERS.flatMap(({ answer, said }) =>
        said.flatMap((one, at) =>
          [answer, said[(at + 1) % said.length]]
            .filter((text) => text !== one)
            .map((text) => ({ said: one, text })),
        ),
      ),
    ],
  }),
});

/** How much the likest wording and the answer itself tell of what is meant, and how much weighs that it is none of them. */
const TELLS = { said: 9.7, answer: 4.1, none: 6 };

type Known = Matter & {
  says: Float32Array;
  heard: readonly Float32Array[];
  /** What all who say so take. */
  takes?: Medicine;
  /** Of which medicines it speaks, and whether of drink. */
  speaksOf: ReadonlySet<Medicine>;
  isOfDrink: boolean;
  /** Whoever says so has measured something. */
  isOfValue: boolean;
};

/** "血压87", "高压不到90", "血压低" */
const VALUE = /\d|[高低]/;

const DRINK = /酒(?!精|店|家)/;

/** A matter is one of a medicine where so many of its wordings name it. */
const NAMED = 3;
function takenWith(said: readonly string[]): Medicine | undefined {
  const rows = said.flatMap((one) => [...new Set(medicinesNamed(one).map(({ row }) => row))]);
  return rows.find((row) => rows.filter((one) => one === row).length >= NAMED);
}

const byIllness = Map.groupBy(MATTERS, ({ ill }) => ill);
/** Reckoned once for each illness, until the meanings of words are learned anew. */
const known = new WeakMap<object, Map<string, readonly Known[]>>();

function mattersOf(ill: string): readonly Known[] {
  const learned = learnedMeanings();
  const ofAll = known.get(learned) ?? new Map<string, readonly Known[]>();
  known.set(learned, ofAll);
  const matters =
    ofAll.get(ill) ??
    (byIllness.get(ill) ?? []).map((one) => {
      const all = [one.answer, ...one.said].join('，');
      return {
        ...one,
        says: meaningOf(one.answer),
        heard: one.said.map(meaningOf),
        takes: takenWith(one.said),
        speaksOf: new Set(medicinesNamed(all).map(({ row }) => row)),
        isOfDrink: DRINK.test(all),
        isOfValue: one.said.filter((said) => VALUE.test(said)).length >= NAMED,
      };
    });
  ofAll.set(ill, matters);
  return matters;
}

export type OwnMatter = {
  ill: string;
  answer: string;
  /** How surely it is meant and no other of them, of 1. */
  share: number;
  /** How much what somebody says is like what others say to hear it: 1 for the same. */
  likeness: number;
};

type Asking = { ills: readonly string[]; takes: readonly Medicine[] };

/**
 * Of which of the matters that only people with these illnesses have somebody may speak, the likeliest first. What belongs
 * to a medicine is only for those who take it, and whoever names one, or drink, hears nothing that is silent on it.
 */
export function ownMattersOf(text: string, { ills, takes }: Asking): OwnMatter[] {
  const meaning = meaningOf(text);
  const named = medicinesNamed(text).map(({ row }) => row);
  const theirs = [...takes, ...named];
  const isAnswered = ({ speaksOf, isOfDrink, isOfValue, takes: medicine }: Known): boolean =>
    (!isOfValue || VALUE.test(text)) &&
    (!medicine || theirs.includes(medicine)) &&
    (isOfDrink || !DRINK.test(text)) &&
    named.every((one) => takes.includes(one) || speaksOf.has(one));
  const matters = ills
    .flatMap(mattersOf)
    .filter(isAnswered)
    .map(({ ill, answer, says, heard }) => {
      const like = Math.max(...heard.map((one) => likeness(meaning, one)));
      const weight = Math.exp(TELLS.said * like + TELLS.answer * likeness(meaning, says) - TELLS.none);
      return { ill, answer, says, likeness: like, weight };
    })
    .sort((a, b) => b.weight - a.weight);
  const sum = matters.reduce((all, { weight }) => all + weight, 1);
  // What says nearly the same speaks for it, and not against.
  const near = matters.slice(0, NEAR);
  const shareOf = (says: Float32Array) =>
    near.reduce((all, one) => all + one.weight * alike(likeness(says, one.says)), 0) / sum;
  return matters
    .slice(0, MOST)
    .map(({ ill, answer, says, likeness }) => ({ ill, answer, likeness, share: shareOf(says) }));
}

/** From this likeness on two answers have something in common: 1 for the same. */
const ALIKE = 0.5;
const alike = (likeness: number): number => Math.max(0, (likeness - ALIKE) / (1 - ALIKE));

const NEAR = 8;
const MOST = 3;
