/** Europe, Australia and New Zealand begin their weeks on Monday, whatever language somebody reads there. */
const MONDAY_THERE = /^(?:Europe|Australia)\/|^Pacific\/(?:Auckland|Chatham)$/;
/** Elsewhere the language tells; these begin on Sunday, like those of China in this app. */
const FROM_SUNDAY = /^(?:zh|en|ja|ko|th|hi|ar|pt)\b/;

/** The day on which the reader's calendar begins a week: 0 for Sunday, 1 for Monday. */
export const firstWeekday = (language: string, timeZone: string): 0 | 1 =>
  !language.startsWith('zh') && (MONDAY_THERE.test(timeZone) || !FROM_SUNDAY.test(language)) ? 1 : 0;
