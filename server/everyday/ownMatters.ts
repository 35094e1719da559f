import type { Medicine } from '../medicines/medicine';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { likeness } from '../topics/meaning/meaningOf';
import { aboutWhat, mayBeMeant, type About, type Matter } from './matters';
import { howGood } from './howGood';
import { inCommon, learnedMeanings, meaningOf, OF_MEDICINES, OWN } from './meanings';

/** How much the likest wording and the answer itself tell of what is meant, and how much weighs that it is none of them. */
const TELLS = { said: 9.7, answer: 4.1, none: 6 };

type Known = Omit<Matter, 'whose'> & { about: About; says: Float32Array; heard: readonly Float32Array[] };

const byOwner = Map.groupBy(OWN, ({ whose }) => whose);
const OWNERS_OF_MEDICINE: readonly (readonly [whose: string, rows: readonly Medicine[]])[] = [
  ...new Set(OF_MEDICINES.map(({ whose }) => whose)),
].map((whose) => [whose, medicinesNamed(whose).map(({ row }) => row)]);

/** Reckoned once for each illness or medicine, until the meanings of words are learned anew. */
const known = new WeakMap<object, Map<string, readonly Known[]>>();

function mattersOf(whose: string): readonly Known[] {
  const learned = learnedMeanings();
  const ofAll = known.get(learned) ?? new Map<string, readonly Known[]>();
  known.set(learned, ofAll);
  const matters =
    ofAll.get(whose) ??
    (byOwner.get(whose) ?? []).map((one) => ({
      ...one,
      about: aboutWhat(one),
      says: meaningOf(one.answer),
      heard: one.said.map(meaningOf),
    }));
  ofAll.set(whose, matters);
  return matters;
}

export type OwnMatter = {
  /** The illness, or the one of their medicines, with which people ask so. */
  whose: string | Medicine;
  answer: string;
  /** How surely it is meant and no other of them, of 1. */
  share: number;
  /** How much what somebody says is like what others say to hear it: 1 for the same. */
  likeness: number;
  /** How likely it answers just them, of 1. */
  fits: number;
  /** How much better it is for them than what another of their illnesses or medicines has to say. */
  worth: number;
  /** How good it is for them, of 1, beside what is not written for what they have. */
  good: number;
};

type Asking = { ills: readonly string[]; takes: readonly Medicine[] };

/** Of what people with these illnesses and medicines have somebody may speak: the likeliest matter of each, the best first. */
export function ownMattersOf(text: string, { ills, takes }: Asking): OwnMatter[] {
  const meaning = meaningOf(text);
  const isMeant = mayBeMeant(text, takes);
  const likeliestOf = (whose: OwnMatter['whose'], heading: string): OwnMatter[] => {
    const matters = mattersOf(heading)
      .filter(({ about }) => isMeant(about))
      .map(({ answer, says, said, heard }) => {
        const like = Math.max(...heard.map((one) => likeness(meaning, one)));
        const weight = Math.exp(TELLS.said * like + TELLS.answer * likeness(meaning, says) - TELLS.none);
        return { answer, says, said, likeness: like, weight };
      })
      .sort((a, b) => b.weight - a.weight);
    const [first] = matters;
    if (!first) return [];
    // What says nearly the same speaks for it, and not against.
    const near = matters
      .slice(0, NEAR)
      .reduce((all, one) => all + one.weight * alike(likeness(first.says, one.says)), 0);
    const share = near / matters.reduce((all, { weight }) => all + weight, 1);
    const { answer, likeness: like, says, said } = first;
    const told = likeness(meaning, says);
    const fits = fitOf(like, told, share);
    const isIllness = typeof whose === 'string';
    const more =
      WORTH.answer * told + (isIllness ? WORTH.illness : 0) + (answer.startsWith('!') ? WORTH.warning : 0);
    const covers = inCommon(text, [answer, ...said].join('，'));
    const good = howGood('own', { likeness: like, fits, more, covers });
    return [{ whose, answer, likeness: like, share, fits, worth: fits + more, good }];
  };
  return [
    ...ills.flatMap((ill) => likeliestOf(ill, ill)),
    ...OWNERS_OF_MEDICINE.flatMap(([heading, rows]) => {
      const taken = takes.find((one) => rows.includes(one));
      return taken ? likeliestOf(taken, heading) : [];
    }),
  ].sort((a, b) => b.worth - a.worth);
}

/** By 5,200 answers of which physicians have said whether they were good for somebody who asked something like it. */
const FITS = { said: 5.7, answer: 3.5, share: 1.4, none: 7.6 };
const fitOf = (said: number, answer: number, share: number): number =>
  1 / (1 + Math.exp(FITS.none - FITS.said * said - FITS.answer * answer - FITS.share * share));

/** By 2,600 answers that were graded beside each other: what warns is sooner missed, and an illness says more than a tablet. */
const WORTH = { answer: 0.6, illness: 0.07, warning: 0.1 };

/** From this likeness on two answers have something in common: 1 for the same. */
const ALIKE = 0.5;
const alike = (likeness: number): number => Math.max(0, (likeness - ALIKE) / (1 - ALIKE));

const NEAR = 8;
