import { isZhLang, LATIN_LANG_TAGS, TRANSCRIPT_SAMPLES } from './languageGroups';
import { SUPPORTED_LANGUAGES } from './languages';

/** The name by which an instruction to the AI service refers to a language. */
export function langName(tag: string): string {
  const language = SUPPORTED_LANGUAGES.find((known) => known.tag === tag);
  if (!language || tag === 'zh-CN' || tag === 'en-US') return 'English';
  return `${language.nativeName} (${language.englishName})`;
}

export const isLatinLang = (tag: string): boolean => LATIN_LANG_TAGS.includes(tag);

/** What an AI request says about the language of its reply; nothing for Chinese, in which the service replies anyway. */
export function aiLangDirective(tag: string): string {
  if (isZhLang(tag)) return '';
  const name = langName(tag);
  const own = `Where readers of ${name} have a word of their own for a term, use it.`;
  if (isLatinLang(tag)) {
    return (
      `Reply entirely in ${name}. CRITICAL RULE for TCM and Chinese cultural terms: never write them with Chinese ` +
      `characters. ${own} Write all others in Hanyu Pinyin with tone marks only ` +
      '(for example Huángdì Nèijīng, Língshū, Sùwèn, Mài Jīng, Yīnyáng Èrshíwǔ Rén, qì, yīn yáng, wǔ xíng, qì xū, ' +
      `zǐ wǔ liú zhù). On first mention you may add a short ${name} explanation in parentheses after the pinyin. ` +
      `All explanatory prose must be ${name}.`
    );
  }
  return (
    `Reply entirely in ${name}. CRITICAL RULE for TCM and Chinese cultural terms: ${own} NEVER write the others with ` +
    'Chinese characters, and NEVER as Latin-letter Hanyu Pinyin. Instead you MUST transcribe their Mandarin ' +
    `pronunciation using the ${name} script only. For example (Mandarin sounds written in ${name} script): ` +
    `${transcriptSamples(tag)}. All explanatory prose (definitions, context, wellness advice) must be ${name}.`
  );
}

/** Models of how a language writes the sounds of Chinese terms. */
export const transcriptSamples = (tag: string): string =>
  (TRANSCRIPT_SAMPLES[tag] ?? TRANSCRIPT_SAMPLES['en-US']).join(', ');
