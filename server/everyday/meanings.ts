import { join } from 'node:path';
import { meaningsFrom } from '../topics/meaning/meaningOf';
import { answersWritten, writtenTexts } from '../topics/meaning/writtenTexts';
import { lessonsOf, mattersIn } from './matters';

const HERE = import.meta.dirname;

/** What only people with an illness ask. */
export const OF_ILLNESSES = mattersIn(join(HERE, 'own'));
/** The same of all who take one of some medicines, which stand apart by blanks, whatever they have. */
export const OF_MEDICINES = mattersIn(join(HERE, 'own/medicines'));
export const OWN = [...OF_ILLNESSES, ...OF_MEDICINES];
/** What anybody asks on an ordinary day, ill or not. */
export const PLAIN = mattersIn(join(HERE, 'plain'));

/** Neighbours in a file are learned against each other: they are the likeliest to be taken for one another. */
const NEIGHBOURS = 16;
const plainLessons = () =>
  Array.from({ length: Math.ceil(PLAIN.length / NEIGHBOURS) }, (_, at) =>
    PLAIN.slice(at * NEIGHBOURS, (at + 1) * NEIGHBOURS).flatMap(lessonsOf),
  );

let texts: string[] | undefined;
/** What is reckoned from the meanings changes with these. */
export const textsLearned = (): string[] =>
  (texts ??= [
    ...[...OWN, ...PLAIN].flatMap(({ answer, said }) => [answer, said.join('，')]),
    ...writtenTexts(),
  ]);

export const MEANINGS = 'own-matters';

/** Their words are learned beside those of all topics, which go by their own. */
export const {
  learned: learnedMeanings,
  meaningOf,
  inCommon,
} = meaningsFrom({
  name: MEANINGS,
  lessons: () => ({
    texts: textsLearned(),
    answers: [...answersWritten(), OWN.flatMap(lessonsOf), ...plainLessons()],
  }),
});
