import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Medicine } from '../medicines/medicine';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { headingsIn } from '../learning/headingsIn';
import { likeness, meaningsFrom } from '../topics/meaning/meaningOf';
import { answersWritten, writtenTexts } from '../topics/meaning/writtenTexts';
import { mishapsIn } from '../advice/mishaps';

/** What only people with an illness ask: below each answer how they say it, a sentence a line. */
const OWN = join(import.meta.dirname, 'own');
/** The same of all who take one of some medicines, which stand apart by blanks, whatever they have. */
const OWN_OF_MEDICINES = join(OWN, 'medicines');

export type Matter = { whose: string; answer: string; said: readonly string[] };

const mattersIn = (folder: string): readonly Matter[] =>
  globSync('*.txt', { cwd: folder })
    .sort()
    .flatMap((file) => headingsIn(join(folder, file)))
    .flatMap(({ name, sorted }) =>
      [...Map.groupBy(sorted, ([answer]) => answer)].map(([answer, lines]) => ({
        whose: name,
        answer,
        said: lines.map(([, line]) => line),
      })),
    );

export const OF_ILLNESSES = mattersIn(OWN);
export const OF_MEDICINES = mattersIn(OWN_OF_MEDICINES);
export const MATTERS = [...OF_ILLNESSES, ...OF_MEDICINES];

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

type Known = Omit<Matter, 'whose'> & {
  says: Float32Array;
  heard: readonly Float32Array[];
  /** What all who say so take. */
  takes?: Medicine;
  /** Of which medicines it speaks, and whether of drink. */
  speaksOf: ReadonlySet<Medicine>;
  isOfDrink: boolean;
  vaccines: readonly string[];
  mishaps: readonly RegExp[];
  /** Whoever says so has measured something. */
  isOfValue: boolean;
  /** What they have measured. */
  values: readonly number[];
};

/** "血压87", "高压不到90", "血压低" */
const VALUE = /\d|[高低]/;
const COUNTED = /[天次片粒颗个岁年月周点瓶杯斤两]/;
const DIGITS = '一二三四五六七八九';
/** "心跳一百二" */
const inFigures = (text: string): string =>
  text.replace(/一百([一二三四五六七八九])(?!十)/g, (_, tens: string) => `1${DIGITS.indexOf(tens) + 1}0`);
/** "8.5高不高", and not "8次" */
const valuesIn = (text: string): number[] =>
  [...inFigures(text).matchAll(/(?<value>[\d.]+)\s?(?<of>[^\d.]?)/g)].flatMap(
    ({ groups: { value, of } = {} }) => (COUNTED.test(of) ? [] : Number(value) || []),
  );
/** Of whoever tells what was measured speaks nothing that knows no number. */
const READING = /血压|[高低]压|血糖|心[率跳]|脉搏|体温|血氧|尿酸|\d\/\d/;
/** As a part of it: what holds of 5.6 does not hold of 8.5. */
const AS_HIGH = 0.08;
const isAsHigh = (value: number, others: readonly number[]): boolean =>
  others.some((other) => Math.abs(value - other) <= AS_HIGH * other);

const DRINK = /酒(?!精|店|家)/;
/** Whoever names one asks of no other. */
const VACCINE =
  /狂犬|破伤风|流感|肺炎|新冠|带状疱疹|HPV|宫颈癌|乙肝|甲肝|麻腮风|麻疹|水痘|黄热|脑炎|轮状|手足口|霍乱|伤寒|卡介/gi;
const vaccinesIn = (text: string): readonly string[] =>
  /疫苗|针/.test(text) ? (text.match(VACCINE) ?? []) : [];

/** A matter is one of a medicine where so many of its wordings name it. */
const NAMED = 3;
function takenWith(said: readonly string[]): Medicine | undefined {
  const rows = said.flatMap((one) => [...new Set(medicinesNamed(one).map(({ row }) => row))]);
  return rows.find((row) => rows.filter((one) => one === row).length >= NAMED);
}

const byOwner = Map.groupBy(MATTERS, ({ whose }) => whose);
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
    (byOwner.get(whose) ?? []).map((one) => {
      const all = [one.answer, ...one.said].join('，');
      return {
        ...one,
        says: meaningOf(one.answer),
        heard: one.said.map(meaningOf),
        takes: takenWith(one.said),
        speaksOf: new Set(medicinesNamed(all).map(({ row }) => row)),
        isOfDrink: DRINK.test(all),
        vaccines: vaccinesIn(all),
        mishaps: mishapsIn(all),
        isOfValue: one.said.filter((said) => VALUE.test(said)).length >= NAMED,
        values: one.said.flatMap(valuesIn),
      };
    });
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
};

type Asking = { ills: readonly string[]; takes: readonly Medicine[] };

/**
 * Of what people with these illnesses and medicines have somebody may speak: the likeliest matter of each, the best
 * first. What belongs to a medicine is only for those who take it, and whoever names one, or drink, hears nothing that is
 * silent on it.
 */
export function ownMattersOf(text: string, { ills, takes }: Asking): OwnMatter[] {
  const meaning = meaningOf(text);
  const named = medicinesNamed(text).map(({ row }) => row);
  const theirs = [...takes, ...named];
  const measured = valuesIn(text);
  const vaccines = vaccinesIn(text);
  const mishaps = mishapsIn(text);
  const isAnswered = ({
    speaksOf,
    isOfDrink,
    vaccines: known,
    mishaps: minded,
    isOfValue,
    values,
    takes: medicine,
  }: Known): boolean =>
    vaccines.every((one) => known.includes(one)) &&
    mishaps.every((one) => minded.includes(one)) &&
    (!isOfValue || VALUE.test(text)) &&
    (values.length
      ? measured.every((value) => isAsHigh(value, values))
      : !measured.length || !READING.test(text)) &&
    (!medicine || theirs.includes(medicine)) &&
    (isOfDrink || !DRINK.test(text)) &&
    named.every((one) => takes.includes(one) || speaksOf.has(one));
  const likeliestOf = (whose: OwnMatter['whose'], heading: string): OwnMatter[] => {
    const matters = mattersOf(heading)
      .filter(isAnswered)
      .map(({ answer, says, heard }) => {
        const like = Math.max(...heard.map((one) => likeness(meaning, one)));
        const weight = Math.exp(TELLS.said * like + TELLS.answer * likeness(meaning, says) - TELLS.none);
        return { answer, says, likeness: like, weight };
      })
      .sort((a, b) => b.weight - a.weight);
    const [first] = matters;
    if (!first) return [];
    // What says nearly the same speaks for it, and not against.
    const near = matters
      .slice(0, NEAR)
      .reduce((all, one) => all + one.weight * alike(likeness(first.says, one.says)), 0);
    const share = near / matters.reduce((all, { weight }) => all + weight, 1);
    const { answer, likeness: like, says } = first;
    const told = likeness(meaning, says);
    const fits = fitOf(like, told, share);
    const isIllness = typeof whose === 'string';
    const worth =
      fits +
      WORTH.answer * told +
      (isIllness ? WORTH.illness : 0) +
      (answer.startsWith('!') ? WORTH.warning : 0);
    return [{ whose, answer, likeness: like, share, fits, worth }];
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
