/*
 * Describes one section of readings as types, with no code that runs. The views take it apart by
 * key: the birth chart takes `bazi`, the element balance `wuxing`. Optional blocks have to be
 * checked before use, whereas `wuxing` is required and tells of a missing birth by an empty
 * `radar`.
 */
import type { FiveElement } from '@/almanac/fiveElements';

import type { ModuleScore } from '../look/ScoreBadge';

export type HeavenModule =
  'astronomy' | 'wuyun' | 'jieqi' | 'weather' | 'bazi' | 'wuxing' | 'genetic' | 'familyHistory';

/**
 * Gives one required string per name: `Texts<'name' | 'date'>` is `{ name: string; date: string
 * }`.
 */
type Texts<Name extends string> = Record<Name, string>;

/** Sky, season and birth, as the service reads them. */
export type AstronomySection = {
  astronomy: Texts<'moonPhase' | 'moonIllum' | 'constellation' | 'beidou' | 'season' | 'effect'>;
  wuyun: Texts<'year' | 'zhuyun' | 'keyun' | 'zhuqi' | 'keqi' | 'zaiquan' | 'climate'>;
  jieqi: Texts<'name' | 'date' | 'feature' | 'advice'> & {
    /** Its number in the year. */
    order: number;
    next: { name: string; days: number };
    foods: readonly string[];
  };
  weather: Texts<'temperature' | 'humidity' | 'pressure' | 'aqi' | 'wind' | 'uv'>;
  bazi?: {
    pillars: readonly {
      label: string;
      /** A stem and a branch, each with its colour. */
      ganZhi: string;
      /**
       * Read by the index of the character in `ganZhi`, so both must keep the same order and
       * length.
       */
      colors: readonly string[];
      elements: string;
    }[];
    dayAnalysis: string;
    pattern: string;
  };
  wuxing: {
    /**
     * `peak` may be left out, which counts as false and draws no warning.
     */
    radar: readonly { element: string; value: number; color: string; peak?: boolean }[];
    yinYang: { yin: number; yang: number; text: string };
    /** Between the strongest and the weakest, in percent. */
    balanceChange: number;
    balanceState: string;
    analysis: string;
  };
  constitution?: Texts<'fullName' | 'season' | 'trait' | 'tendency' | 'nourish'> & { element: FiveElement };
  /**
   * Two levels can be missing here: the whole block, and any single text inside it.
   */
  genetic?: Partial<
    Texts<'sampleId' | 'testDate' | 'riskScore' | 'geneType' | 'traits' | 'risks' | 'metabolism'>
  >;
  familyHistory?: readonly { relation: string; conditions: readonly string[] }[];
  familySummary?: Texts<'clustering' | 'hereditary' | 'prevention'>;
  correlation: readonly string[];
  /**
   * A module without a score has no key, so a lookup can give undefined.
   */
  moduleScores: Partial<Record<HeavenModule, ModuleScore>>;
};
