import type { Writing } from '../asTyped';

/** What a plan can be about, besides the body as a whole. */
export type WishMatter = 'sleep' | 'food' | 'mood' | 'movement';

/**
 * How a language asks for a plan. All are patterns in small letters, and each begins a word; endings may follow.
 * They are looked for between two marks of a sentence: `^` is where such a part begins. All languages are heard at once:
 * a word that means something else in another needs its neighbours, as "dort" and "gut" do.
 */
export type WishWords = {
  writing: Writing;
  /** Somebody is to make or change something. With these a number of days is enough. */
  makes: string;
  /** Somebody would like to have something. */
  wants: string;
  plan: string;
  /** Asks about plans, or wants one away. */
  wonders: string;
  /** What has plans that are not for one's health. */
  elsewhere: string;
  /** A plan that doctors make. */
  treatment: string;
  /** Behind a number. */
  units: readonly [day: string, week: string, month: string];
  /** Lengths in words, by their days. */
  lengths: Readonly<Record<3 | 5 | 7 | 10 | 14 | 21 | 30 | 60 | 90, string>>;
  matters: Readonly<Record<WishMatter, string>>;
  /** Less or more than before. */
  gentler: string;
  harder: string;
};
