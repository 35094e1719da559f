/*
 * German wording for reminder requests, kept as regex sources: clock times, parts of the day,
 * daily repetition and whatever speaks against it.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * \p{L} stands for any letter only under the u or v flag. Groups are non-capturing, so embedding a
 * field in a larger pattern shifts no capture numbers. Continued pieces of notDaily start with a
 * bar; without it "frei" and "ferien" would fuse.
 */
export const GERMAN_REMINDERS: ReminderWords = {
  writing: 'german',
  before: '(?:um )?',
  unit: 'uhr',
  early: 'morgens|vormittags|(?:am|jeden) (?:morgen|vormittag)|früh|mittags',
  late: 'abends|nachmittags|nachts|(?:am|jeden) (?:abend|nachmittag)|jede nacht',
  daily: 'täglich|jeden (?:tag|morgen|vormittag|nachmittag|abend)|jede nacht',
  notDaily:
    '\\p{L}*wöch|\\p{L}*monat|jahr|montag|dienstag|mittwoch|donnerstag|freitag|samstag|sonnabend|sonntag|außer|ausser|nicht|ohne|bis |lang|pause|zweiten|dritten|alle |ab und zu|wenn|falls|nur|heute|morgen |gerade|ungerade|anderen|\\p{L}*tägig|tag|bedarf|schmerz|werktag|arbeitstag|frei' +
    '|ferien|urlaub|beschwerde|\\p{L}*weh|fieber|solange|sobald|(?!einmal)\\p{L}*mal(?!\\p{L})|packung|schachtel|zu ende|ausschleich|notfall|dialyse|\\p{L}*wechsel|dann|während|periode|gelegentlich|(?:mo|di|mi|do|fr|sa|so)(?!\\p{L})' +
    '|bei(?!\\p{L})|sofern|nötig|vorüber|\\p{L}*kur(?!\\p{L})|ersten|schul|(?:zwei|drei|vier|fünf|sechs|sieben|acht|zehn) (?:morgen|abende|nächte)',
  wish: 'erinner[en]* mich',
  asks: 'erinner\\p{L}* mich(?: bitte)?(?: daran)?,?(?: an)?|daran,?|bitte|an (?=(?:mein|dein|das|die|den)[a-z]*(?!\\p{L}))',
};
