import { findTerm, termsIn, type GlossaryEntry } from './glossary/glossary';
import { withoutTitleMarks } from './glossary/translitTerm';
import { isZhLang } from './languageGroups';
import { SUPPORTED_LANGUAGES, type LanguageTag } from './languages';
import { termTranslit } from './termForms';

export type LanguageLabel = { zh: string; en: string; native: string };

const CHINESE_NAMES: Partial<Record<LanguageTag, string>> = {
  'zh-CN': '简体中文',
  'en-US': '英语',
  'ja-JP': '日语',
  'ko-KR': '韩语',
  'fr-FR': '法语',
  'de-DE': '德语',
  'es-ES': '西班牙语',
  'pt-PT': '葡萄牙语',
  'ru-RU': '俄语',
  'vi-VN': '越南语',
  'th-TH': '泰语',
  'id-ID': '印尼语',
  'ar-SA': '阿拉伯语',
};

/** The languages that messages are mostly written in. `zh` is the name by which `translateText` is told a source. */
export const LANG_LABELS: Readonly<Record<string, LanguageLabel>> = Object.fromEntries(
  SUPPORTED_LANGUAGES.flatMap(({ tag, nativeName, englishName }) => {
    const zh = CHINESE_NAMES[tag];
    return zh ? [[tag, { zh, en: englishName, native: nativeName }]] : [];
  }),
);

export type ScriptFamily = 'zh' | 'ja' | 'ko' | 'ru' | 'ar' | 'en' | 'other';

/** In the order of decision: a family is recognised by more than this share of the letters. */
const SCRIPTS: readonly { family: ScriptFamily; letters: RegExp; share: number }[] = [
  { family: 'ko', letters: /[\uac00-\ud7af]/g, share: 0.3 },
  { family: 'ja', letters: /[\u3040-\u30ff\u31f0-\u31ff]/g, share: 0.3 },
  { family: 'zh', letters: /[\u4e00-\u9fff]/g, share: 0.3 },
  { family: 'ru', letters: /[\u0400-\u04ff]/g, share: 0.3 },
  { family: 'ar', letters: /[\u0600-\u06ff\u0750-\u077f]/g, share: 0.3 },
  { family: 'en', letters: /[A-Za-z]/g, share: 0.5 },
];

/** The script family in which a text is written; "other" also for a text without letters. */
export function detectLang(text: string): ScriptFamily {
  const counts = SCRIPTS.map(({ letters }) => text.match(letters)?.length ?? 0);
  const total = counts.reduce((sum, count) => sum + count, 0);
  return SCRIPTS.find(({ share }, index) => counts[index] / total > share)?.family ?? 'other';
}

export function langFamilyOf(tag: string): ScriptFamily {
  const [base] = tag.toLowerCase().split('-');
  return SCRIPTS.find(({ family }) => family === base)?.family ?? 'other';
}

export function needsTranslation(text: string, tag: string): boolean {
  const family = detectLang(text);
  return family !== 'other' && family !== langFamilyOf(tag);
}

/** The terms that a message can explain, longest first. */
export { termsIn as glossaryHits };

export const renderTerm = (entry: GlossaryEntry, tag: string): string => termTranslit(entry.zh, tag);

export function translateTerm(text: string, tag: string): string | undefined {
  const entry = findTerm(text);
  return entry && renderTerm(entry, tag);
}

/** Writes every term of a text by its sound, single characters too. */
export function annotateTerms(text: string, tag: string): string {
  if (isZhLang(tag)) return text;
  return termsIn(text).reduce((annotated, entry) => {
    const form = renderTerm(entry, tag);
    return annotated.replaceAll(entry.zh, form).replaceAll(withoutTitleMarks(entry.zh), form);
  }, text);
}
