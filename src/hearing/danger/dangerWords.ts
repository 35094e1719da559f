import type { Writing } from '../asTyped';
import type { WordName } from '../chinese/danger';

/**
 * What people say in danger, each a pattern in small letters that begins a word. `…` stands for a few words between.
 * What they add up to is learned from sentences, in all languages at once.
 */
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
export type DangerHeard = {
  writing: Writing;
  words: DangerWords;
  /** Chinese, English and Japanese stand with the measures themselves. */
  measures?: MeasureWords;
  /** How people say that it has passed, that help is there, or that it was never so. */
  over: string;
};
