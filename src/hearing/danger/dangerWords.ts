import type { WordName } from '../chinese/danger';

import type { EmergencyKind } from './emergencyKinds';

/** The dangers that are known abroad; of several the first counts. */
export const KINDS_ABROAD = [
  'poisoned',
  'harmed',
  'selfHarm',
  'violence',
  'gas',
  'choking',
  'allergy',
  'seizure',
  'unconscious',
  'birth',
  'infant',
  'head',
  'burn',
  'stroke',
  'chest',
  'bleeding',
  'breath',
] as const satisfies readonly EmergencyKind[];
export type KindAbroad = (typeof KINDS_ABROAD)[number];

/**
 * How a language tells of each danger. `…` stands for a few words between, ` & ` joins what is said in any order, and
 * ` / ` parts such ways to say it. Accents don't count, but in Vietnamese: in a hurry nobody types them.
 */
export type Signs = Record<KindAbroad, string> & {
  /** They are also asked about and remembered: near a word of `notNow` nobody has them. */
  illnesses: string;
  notNow: string;
  /** Everyday words that hold a sign of danger and mean none. */
  harmless: string;
};

/** What adds up to danger by the same rules as in Chinese, whatever stands between the words. */
export type DangerWords = Partial<Record<WordName, string>>;

/** How measured values are called. */
export type MeasureWords = {
  pulse: string;
  oxygen: string;
  pressure: string;
  /** Sugar in the blood, and sugar that is also cooked with. */
  glucose?: string;
  sugar?: string;
  /** Water and rooms have one too. */
  temperature: string;
  fever: string;
};

/** How a language tells of danger. */
export type DangerAbroad = { words: DangerWords; signs: Signs; measures: MeasureWords };
