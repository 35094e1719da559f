/*
 * Supplies the French patterns that tell a current pregnancy from one that is hoped for, denied,
 * tested for or already over.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * "Enceinte" also means a loudspeaker or an enclosure, so the lookahead refuses "enceintes" and
 * "enceinte bluetooth" but accepts "enceinte de 5 mois". "Pas encore enceinte" matches both
 * expects and notYet, since notYet allows up to two words in between, so a hit on expects alone
 * does not settle the matter.
 */
export const FRENCH_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    "enceinte(?!s| (acoust|connect|bluetooth|de la|du|des|sacr))|(j'attends|attend|attendons) (un|une|mon|notre|des|son) ?([^ ]+ )?(bebe|enfant|jumeaux|heureux)|femme enceinte|ma grossesse|grossesse|semaines? d'amenorrhee|j'accouche (en|dans|fin|début|bientôt)|date prévue d'accouchement",
  notYet:
    "(pas|plus|si je|suis-je|tomber|tombee?|être|etre|peut-être|jamais|quand j'etais|j'etais)( [^ ]+){0,2} enceinte|(test|projet|désir|après (ma|une|la)|dernière|première|sans|interruption|éviter une) (de |volontaire de )?grossesse",
  isOver: "accouché|après (l'accouchement|la naissance)|fausse couche|bébé est né",
};
