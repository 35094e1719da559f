/*
 * German phrases for asking for a plan, as regex sources without logic. Some fields recognise the
 * request itself, others mark questions about a plan, plans for other subjects or medical
 * treatment plans, and the rest describe length, topic and how hard it should be. The fields
 * overlap, so a single match does not settle what was meant.
 */
import type { WishWords } from '../wishes/wishWords';

/**
 * Keys in lengths are days, with a month counted as 30: "zwei wochen" falls under 14 and "drei
 * monate" under 90. The entries of units run from day to week to month, so their order carries
 * meaning. Lookbehinds separate close phrasings. "leicht" counts as gentler, but "zu leicht" is
 * barred there and matches harder instead. In plan, "mein plan" matches while "ich plan" does not,
 * since there the word is a verb.
 */
export const GERMAN_WISHES: WishWords = {
  writing: 'german',
  makes:
    'mach(e|en|st|t)?( sie| du| ihr| bitte| mal| doch)* (mir|uns|daraus|eine?n?\\b|meine?n?\\b)|machen\\b|erstell|generier|gib |geben sie|schreib|entw[ie]rf|zusammenstell|stell[^ ]* (mir|uns)|vorbereit|pass(e|en sie)? |anpass|änder|organisier|plan(e|en sie)? (mir|uns|bitte|meine?|eine?|die|den)|planen\\b',
  wants:
    '(will|möchte|möchten|hätte|hätten|brauche?n?|wünsche?|suche|wollen|bräuchte)( (ich|wir|mir|uns|gerne?|bitte))* (eine?n?\\b|noch)|hilf|helfen|bitte eine?n?\\b',
  plan: '(?<!(ich|wir) )[^ ]*pl(an|äne|ans)\\b|[^ ]*programm\\b|[^ ]*routine\\b|tagesablauf|freie[^ ]* zeit|freizeit',
  wonders:
    '^(was|warum|wieso|wann|wo|wozu|welche[^ ]*|ist|sind|gibt)\\b|mein plan (ist|war)\\b|wie (mach|erstell|kann ich|geht|funktion)|(lösch|beend|stopp|zeig|erklär|versteh)[^ ]*( mir| sie| bitte)*( den| meinen| einen)? [^ ]*plan|[^ ]*plan (löschen|beenden|stoppen|zeigen|erklären|verstehen)',
  elsewhere:
    '[^ ]*(reise|urlaub|geschäft|business|sparpl|sparen|finanz|rente|versicher|hochzeit|stundenpl|baupl|flucht|stadt|lernpl|prüfung|projekt|marketing|handy|telefon|fahrpl|spielpl|umzug|party|geburtstag|fernseh|computer)',
  treatment:
    '[^ ]*(behandlungs|therapie|chemo|bestrahlungs|op-?|medikamenten|medikations|einnahme|insulin|dialyse|impf|kinderwunsch)-?(plan|schema|programm)|plan (für|der|zur) (die |meine |der )?(chemo|bestrahlung|behandlung|therapie|operation|op\\b|dialyse|impfung)|(arzt|ärztin|krankenhaus|klinik|onkolog)[^ ]* (hat|gibt|macht|ändert|stellt)',
  units: ['tag|tägig', 'woche|wöchig', 'monat'],
  lengths: {
    3: 'drei[ -]?(tag|tägig)',
    5: 'fünf[ -]?(tag|tägig)',
    7: 'eine?[ -]woche|sieben[ -]?(tag|tägig)',
    10: 'zehn[ -]?(tag|tägig)',
    14: 'zwei[ -]?(woche|wöchig)|vierzehn[ -]?(tag|tägig)',
    21: 'drei[ -]?(woche|wöchig)',
    30: 'einen?[ -]monat',
    60: 'zwei[ -]?monat',
    90: 'drei[ -]?monat',
  },
  matters: {
    sleep: '[^ ]*schl[aä]f|nachtruhe|[^ ]*durchschl',
    food: '[^ ]*(verdau|magen|darm|bauch|ernähr|diät|verstopf|blähung|sodbrenn|mahlzeit)|(gesund|gesünder|besser) essen|essgewohn',
    mood: '[^ ]*stress|stimmung|laune|angst|ängst|gelassen|entspann|nervös|grübel|traurig|innere ruhe|sorgen|gefühl|seelisch|psych',
    movement:
      '[^ ]*(sport|beweg|training|trainier|fitness|gymnast|übungen)|fit (werden|bleiben|sein)|(wieder|richtig|mich) fit\\b|fitter|laufen|joggen|yoga|muskel|ausdauer|dehn|spazier',
  },
  gentler:
    '(?<!zu )(sanft|leicht|einfach)|zu (viel|schwer|anstrengend|hart|schwierig|lang)|weniger|langsamer|schonend|ruhiger',
  harder: 'schwerer|härter|mehr\\b|intensiv|anspruchsvoll|stärker|zu (leicht|einfach|wenig|kurz|sanft)',
};
