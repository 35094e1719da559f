/*
 * Supplies the French patterns for a request to make or change a personal plan: the asking verbs,
 * the plan words, its length, its subject, and whether it should become gentler or harder. Other
 * entries pick out questions about a plan, plans from other fields such as travel or finance, and
 * medical treatment plans, all of which share the same plan words.
 */
import type { WishWords } from '../wishes/wishWords';

/**
 * Accents are kept here, so "prépar" does not match "prepar". The keys of lengths are days, and
 * "quinze jours" sits under 14 beside "deux semaines" because French uses it for a fortnight. The
 * word "trop" reverses a request: "trop dur" matches gentler, while "trop facile" matches harder,
 * and the lookbehind (?<!trop ) stops the "facile" in it from counting as gentler too. A new
 * adjective therefore needs a place on both sides. In wants, "voudrais bien avoir un" matches
 * because the filler words may repeat before the article.
 */
export const FRENCH_WISHES: WishWords = {
  writing: 'spaced',
  makes:
    'fai(s|tes|re)\\b|prépar|crée|créer|génér|élabor|établi|conçoi|concevoir|propos|donne|compos|organis|planifi|adapt|ajust|modifi',
  wants:
    "(veux|voudrais|voudrions|aimerais|souhaite|souhaiterais|besoin|faut|faudrait)( avoir| bien)* (d')?(une?|des?)\\b|aide",
  plan: 'plans?\\b|programme|routine|planning|emploi du temps|temps libre',
  wonders:
    "^(qu'|que |quoi|quels? (est|sont)|pourquoi|quand |est-ce que (le|mon|ce)|c'est quoi)|mon plan (est|était)\\b|comment (faire|créer|établir|préparer|fonctionne|on )|(supprim|arrêt|expliqu|montr|compren|annul)[^ ]*( le| mon| ce| un)? plan",
  elsewhere:
    'voyage|vacances|séjour|itinéraire|affaires|business|financ|budget|épargne|retraite|mariage|de cours|révision|examen|métro|ville\\b|évacuation|marketing|forfait|téléphone|télé\\b|projet|carrière|anniversaire|ordinateur',
  treatment:
    "(plan|programme|protocole|calendrier|planning)( \\w+)? (de |d')(traitement|chimio|radio|soins|dialyse|vaccin|medic|médic|fiv)|(plan|programme|protocole) (opératoire|thérapeutique|vaccinal)|(médecin|docteur|hôpital|clinique|oncologue) (m'|me |a |nous )",
  units: ['jour', 'semaine', 'mois'],
  lengths: {
    3: 'trois jours',
    5: 'cinq jours',
    7: 'une semaine|sept jours',
    10: 'dix jours',
    14: 'deux semaines|quinze jours|quinzaine',
    21: 'trois semaines',
    30: 'un mois',
    60: 'deux mois',
    90: 'trois mois',
  },
  matters: {
    sleep: 'sommeil|dorm|dors\\b|endorm|insomni|nuits?\\b|me coucher',
    food: 'digér|digest|estomac|ventre|intestin|ballonn|constip|transit|aliment|nutrition|repas\\b|manger (mieux|sain|plus|équilibr)|mieux manger|régime',
    mood: 'stress|humeur|anxi|angoiss|émotion|détend|détente|relax|sérén|nerv|calme|triste|soucis|burn-?out|mental',
    movement:
      "sport|exercice|bouger|activité physique|gymnast|muscl|en forme|la forme|fitness|entraîn|m'entraîn|courir|marche|yoga|étirement|souplesse|mouvement",
  },
  gentler:
    '(?<!trop )(doux|douce|facile|simpl|léger|légèr)|moins|trop (dur|difficil|intens|lourd|fatigant|de |long)|allég|ralent',
  harder:
    'plus (de |dur|diffic|intens|fort|exigeant|long)|trop (facile|simpl|léger|peu|doux|court)|davantage|renforc|pas assez',
};
