import type { ReminderWords } from '../reminders/reminderWords';

export const FRENCH_REMINDERS: ReminderWords = {
  before: '(?:à|vers) ',
  unit: 'h(?:eures?)?',
  half: 'et demie',
  early: 'du matin|(?:le|chaque|tous les) matins?|midi',
  late: "du soir|(?:le|chaque|tous les) soirs?|de l['’]après-midi|la nuit",
  daily: 'tous les (?:jours|matins|soirs)|chaque (?:jour|matin|soir)|quotidien',
  notDaily:
    'semaine|mois|année|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche|sauf|hors|sans|pas |pendant|durant|jusqu|pause|sur (?:deux|trois)|si |quand|seulement|aujourd|demain|impair|pair(?!e)|arrêt|jours?|besoin|en cas|ouvr|férié|weekend|week-end',
  asks: "rappel\\p{L}*[- ]moi(?: s['’]il (?:te|vous) pla[iî]t)?(?: de| d['’])?|de (?=\\p{L}+(?:er|ir|re)(?!\\p{L}))",
};
