import { kept } from '../../learning/kept';
import { DIMENSIONS, dot, learnMeanings, meaningIn, partsOf, type Learned } from './learnMeanings';
import { writtenTexts } from './writtenTexts';

/** What was measured by another one is not alike. */
export const learnedMeanings = kept({
  name: 'answering',
  texts: writtenTexts,
  by: ['server/assistant/meaning/*.ts'],
  learn: learnMeanings,
  open: ({ parts, ...learned }: Learned) => ({
    ...learned,
    placeOf: new Map(parts.split(' ').map((part, place) => [part, place])),
  }),
});

export function meaningOf(text: string): Float32Array {
  const { placeOf, ...words } = learnedMeanings();
  const meaning = new Float32Array(DIMENSIONS);
  meaningIn(
    words,
    partsOf(text).flatMap((part) => placeOf.get(part) ?? []),
    meaning,
  );
  return meaning;
}

/** How well a text answers what somebody says, or how alike two are: 1 for the same, about 0 for what has nothing in common. */
export const likeness = dot;
