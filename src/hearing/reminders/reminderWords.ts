import type { Writing } from '../asTyped';

/** How a language asks to be reminded at some hour. All are patterns in small letters. */
export type ReminderWords = {
  writing: Writing;
  /** What stands before the figure of an hour, and not before a length of time. */
  before: string;
  /** What stands behind it. */
  unit: string;
  half?: string;
  /** The small word that follows. */
  after?: string;
  /** Behind hours that are counted from six in the evening. */
  ofNight?: string;
  /** Parts of the day up to noon and after it. */
  early: string;
  late: string;
  daily: string;
  /**
   * Any word for some days, for a pause or an end. It is heard rather too often: what is taken daily by mistake can
   * kill.
   */
  notDaily: string;
  /** That somebody wants to be reminded, at whatever hour. */
  wish: string;
  /** The asking, which is no part of what is to be done. */
  asks: string;
};
