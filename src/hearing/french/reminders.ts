/*
 * Supplies the French pieces for reading a reminder request: the clock time, the half of the day,
 * whether it repeats daily, and the words that ask for it.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * The \p{L} classes work only under the u flag. They stand where \b would fail, because \b takes
 * an accented letter for a word edge: mal(?!\p{L}) matches "mal" but not "malgré". Groups are
 * non-capturing, so embedding an entry in a larger pattern does not shift its capture numbers. The
 * jours? in notDaily also hits inside "tous les jours", so the daily phrase itself overlaps with
 * that entry.
 */
export const FRENCH_REMINDERS: ReminderWords = {
  writing: 'spaced',
  before: '(?:à|vers) ',
  unit: 'h(?:eures?)?',
  half: 'et demie',
  early: 'du matin|(?:le|chaque|tous les) matins?|midi',
  late: "du soir|(?:le|chaque|tous les) soirs?|de l['’]après-midi|la nuit",
  // "Tous les jours de boire" is each day, "tous les jours de marché" is not.
  daily:
    "(?:tous les jours|chaque jour)(?! d(?:e |['’])(?!\\p{L}+(?:er|ir|re)(?!\\p{L})))|tous les (?:matins|soirs)|chaque (?:matin|soir)|quotidien",
  notDaily:
    'semaine|mois|année|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche|sauf|hors|sans|pas |pendant|durant|jusqu|pause|sur (?:deux|trois)|si |quand|seulement|aujourd|demain|impair|pair(?!e)|arrêt|jours?|besoin|en cas|ouvr|férié|weekend|week-end' +
    '|hebdo|mensuel|lorsque|tant que|dès que|altern|fois|parfois|de temps|vacances|douleur|mal(?!\\p{L})|fièvre|règles|boîte|fin(?!\\p{L})|wk|puis|(?:lun|mar|mer|jeu|ven|sam|dim)(?!\\p{L})' +
    "|cure|selon|ponctuel|occasion|au cas|moments|s['’]il|dizaine|quinzaine|premier|l['’]autre|un (?:matin|soir)|(?:deux|trois|quatre|cinq|six|sept|dix) (?:matins|soirs|nuits)",
  wish: 'rappel(?:le|ez)[ -]moi',
  asks: "rappel\\p{L}*[- ]moi(?: s['’]il (?:te|vous) pla[iî]t)?(?: de| d['’])?|de (?=\\p{L}+(?:er|ir|re)(?!\\p{L}))",
};
