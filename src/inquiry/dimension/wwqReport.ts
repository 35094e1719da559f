import type { LocalizedText } from './localizedText';

/** How a piece of data was obtained. */
export type DataOrigin = 'measured' | 'self-reported' | 'derived' | 'uncollected';

type Texts = readonly LocalizedText[] | null;

/** What one dimension of the four examinations says, and on what it rests. Fractions go from 0 to 1. */
export type WwqDiagnosticReport = {
  dataQuality: {
    origin: DataOrigin;
    coverage?: number;
    qualityScore?: number;
    statement: LocalizedText;
    measuredFields?: readonly string[] | null;
    derivedFields?: readonly string[] | null;
    missingFields?: readonly string[] | null;
  };
  findings?:
    | readonly {
        dimension: string;
        label: LocalizedText;
        origin: DataOrigin;
        value: LocalizedText;
        reference?: string;
        interpretation?: LocalizedText;
      }[]
    | null;
  pattern: {
    primary: LocalizedText;
    confidence?: number;
    certainty: string;
    secondary?: Texts;
    basis: LocalizedText;
  };
  evidence?:
    readonly { label: LocalizedText; weight: number; direction: string; origin: DataOrigin }[] | null;
  syndrome: Record<'statement' | 'coldHeat' | 'xuShi' | 'yinYang', LocalizedText>;
  /** What the other examinations must add before anything can be concluded. */
  needsFourExams: LocalizedText;
  recommendations: { today?: Texts; longTerm?: Texts; retest?: Texts; medical?: Texts };
  disclaimer: LocalizedText;
};
