import type { ReminderWords } from '../reminders/reminderWords';

export const GERMAN_REMINDERS: ReminderWords = {
  before: '(?:um )?',
  unit: 'uhr',
  early: 'morgens|vormittags|(?:am|jeden) (?:morgen|vormittag)|früh|mittags',
  late: 'abends|nachmittags|nachts|(?:am|jeden) (?:abend|nachmittag)|jede nacht',
  daily: 'täglich|jeden (?:tag|morgen|vormittag|nachmittag|abend)|jede nacht',
  notDaily:
    'woche|monat|jahr|montag|dienstag|mittwoch|donnerstag|freitag|samstag|sonnabend|sonntag|außer|ausser|nicht|ohne|bis |lang|pause|zweiten|dritten|alle |ab und zu|wenn|falls|nur|heute|morgen |gerade|ungerade|anderen|tage|bedarf|schmerz|werktag|arbeitstag|frei',
  asks: 'erinner\\p{L}* mich(?: bitte)?(?: daran)?,?(?: an)?|bitte|an (?=(?:mein|dein|das|die|den)[a-z]*(?!\\p{L}))',
};
