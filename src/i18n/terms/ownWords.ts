import type { UiDictionary } from '../dictionaries/uiDictionary';
import type { LanguageTag } from '../languages';

/**
 * What a language itself calls the terms that stand alone on a screen, such as an element, an organ or a solar term.
 * English has them in its dictionary, and Traditional Chinese writes them itself.
 */
export const OWN_WORDS = {
  'ja-JP': () => import('./ja-JP.json'),
  'ko-KR': () => import('./ko-KR.json'),
  'fr-FR': () => import('./fr-FR.json'),
  'de-DE': () => import('./de-DE.json'),
  'es-ES': () => import('./es-ES.json'),
  'pt-PT': () => import('./pt-PT.json'),
  'it-IT': () => import('./it-IT.json'),
  'ru-RU': () => import('./ru-RU.json'),
  'ar-SA': () => import('./ar-SA.json'),
  'hi-IN': () => import('./hi-IN.json'),
  'th-TH': () => import('./th-TH.json'),
  'vi-VN': () => import('./vi-VN.json'),
  'id-ID': () => import('./id-ID.json'),
  'ms-MY': () => import('./ms-MY.json'),
  'tr-TR': () => import('./tr-TR.json'),
  'nl-NL': () => import('./nl-NL.json'),
  'pl-PL': () => import('./pl-PL.json'),
  'sv-SE': () => import('./sv-SE.json'),
  'da-DK': () => import('./da-DK.json'),
  'no-NO': () => import('./no-NO.json'),
  'fi-FI': () => import('./fi-FI.json'),
  'el-GR': () => import('./el-GR.json'),
  'cs-CZ': () => import('./cs-CZ.json'),
  'ro-RO': () => import('./ro-RO.json'),
  'hu-HU': () => import('./hu-HU.json'),
} satisfies Record<
  Exclude<LanguageTag, 'zh-CN' | 'zh-TW' | 'en-US'>,
  () => Promise<{ default: UiDictionary }>
>;

export const loadOwnWords = async (tag: string): Promise<UiDictionary> =>
  Object.hasOwn(OWN_WORDS, tag) ? (await OWN_WORDS[tag as keyof typeof OWN_WORDS]()).default : {};
