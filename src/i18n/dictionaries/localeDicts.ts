import { isSourceLanguage, saysAll, type LanguageTag } from '../languages';
import { loadOwnWords } from '../terms/ownWords';
import type { Translator, UiDictionary } from './uiDictionary';

/** Every language but Simplified Chinese, whose texts are the keys. A dictionary loads when it is first asked for. */
export const LOCALE_DICTS = {
  'zh-TW': async () => (await import('./zhTW')).ZH_TW_DICT,
  'en-US': async () => (await import('./enUS')).EN_DICT,
  'ja-JP': async () => (await import('./jaJP')).JA_DICT,
  'ko-KR': async () => (await import('./koKR')).KO_DICT,
  'fr-FR': async () => (await import('./frFR')).FR_DICT,
  'de-DE': async () => (await import('./deDE')).DE_DICT,
  'es-ES': async () => (await import('./esES')).ES_DICT,
  'pt-PT': async () => (await import('./ptPT')).PT_DICT,
  'it-IT': async () => (await import('./itIT')).IT_DICT,
  'ru-RU': async () => (await import('./ruRU')).RU_DICT,
  'ar-SA': async () => (await import('./arSA')).AR_DICT,
  'hi-IN': async () => (await import('./hiIN')).HI_DICT,
  'th-TH': async () => (await import('./thTH')).TH_DICT,
  'vi-VN': async () => (await import('./viVN')).VI_DICT,
  'id-ID': async () => (await import('./idID')).ID_DICT,
  'ms-MY': async () => (await import('./msMY')).MS_DICT,
  'tr-TR': async () => (await import('./trTR')).TR_DICT,
  'nl-NL': async () => (await import('./nlNL')).NL_DICT,
  'pl-PL': async () => (await import('./plPL')).PL_DICT,
  'sv-SE': async () => (await import('./svSE')).SV_DICT,
  'da-DK': async () => (await import('./daDK')).DA_DICT,
  'no-NO': async () => (await import('./noNO')).NO_DICT,
  'fi-FI': async () => (await import('./fiFI')).FI_DICT,
  'el-GR': async () => (await import('./elGR')).EL_DICT,
  'cs-CZ': async () => (await import('./csCZ')).CS_DICT,
  'ro-RO': async () => (await import('./roRO')).RO_DICT,
  'hu-HU': async () => (await import('./huHU')).HU_DICT,
} satisfies Record<Exclude<LanguageTag, 'zh-CN'>, () => Promise<UiDictionary>>;

/** A language without a dictionary has an empty one. */
export const loadDictionary = async (tag: string): Promise<UiDictionary> =>
  Object.hasOwn(LOCALE_DICTS, tag) ? LOCALE_DICTS[tag as keyof typeof LOCALE_DICTS]() : {};

const translators = new Map<string, Translator>();

export const translatorOf = (tag: string): Translator | undefined => translators.get(tag);

/**
 * Makes a language ready for `translate`, and tells whether it is. Nothing else loads its tables, so Chinese devices
 * never see them.
 */
export async function loadLanguage(tag: string): Promise<boolean> {
  if (isSourceLanguage(tag) || translators.has(tag)) return true;
  try {
    translators.set(tag, await loadTranslator(tag));
    // What such a language says only in part, it says in English as a whole.
    return saysAll(tag) || loadLanguage('en-US');
  } catch (error) {
    // In a browser the tables can be out of reach: the next call tries again.
    console.warn(`[i18n] ${tag} could not be loaded`, error);
    return false;
  }
}

async function loadTranslator(tag: string): Promise<Translator> {
  if (tag === 'zh-TW') return (await import('../traditionalText')).traditionalText;
  const [{ tableTranslator }, dictionary, ownWords] = await Promise.all([
    import('../tableTranslator'),
    loadDictionary(tag),
    loadOwnWords(tag),
  ]);
  return tableTranslator(tag, dictionary, ownWords);
}
