/** Its times `spokenTimes` knows. */
export const ENGLISH_REMINDER_WISH =
  '\\bremind (?:me|us)\\b|\\b(?:set|need|want) (?:a|an) [a-z ]{0,20}(?:reminder|alarm)\\b';
