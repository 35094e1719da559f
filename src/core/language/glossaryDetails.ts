import { aiComposeText } from '@/core/requests/aiCompose';
import { kv } from '@/core/storage/kv';
import { isLatinLang, langName } from '@/i18n/aiLangDirective';
import type { GlossaryEntry } from '@/i18n/glossary/glossaryEntry';
import { isZhLang } from '@/i18n/languageGroups';
import { builtInFallback, termDirective, termTranslit } from '@/i18n/termForms';

/** A text of this length or less is a refusal or a fragment, no explanation. */
const TOO_SHORT = 40;

/** The explanations that come with the app. They are large, so a language's table loads when a reader needs it. */
const TABLES = {
  zh: async () => (await import('@/i18n/glossary/detailsZh')).GLOSSARY_DETAIL_ZH,
  en: async () => (await import('@/i18n/glossary/detailsEn')).GLOSSARY_DETAIL_EN,
};

/** The long explanation of a term. It always ends in a text, whatever fails on the way. */
export async function glossaryDetail(entry: GlossaryEntry, lang = '', signal?: AbortSignal): Promise<string> {
  if (isZhLang(lang)) return (await writtenDetail(entry, 'zh')) ?? builtInFallback(entry, lang);
  const written = lang === 'en-US' && (await writtenDetail(entry, 'en'));
  if (written) return written;

  const key = `@chenglan_glossary_detail_v2:${lang}:${entry.zh}`;
  const stored = await kv.get(key).catch(() => null);
  if (stored && stored.length > TOO_SHORT) return stored;

  const composed = await composeDetail(entry, lang, signal).catch(() => '');
  if (composed.length > TOO_SHORT) {
    // An explanation that could not be kept is composed again next time.
    await kv.set(key, composed).catch(() => {});
    return composed;
  }
  return (await writtenDetail(entry, 'en')) ?? builtInFallback(entry, lang);
}

async function writtenDetail({ zh }: GlossaryEntry, table: keyof typeof TABLES): Promise<string | undefined> {
  try {
    return (await TABLES[table]())[zh];
  } catch {
    // A browser that is offline may not get the table.
    return undefined;
  }
}

async function composeDetail({ zh, en }: GlossaryEntry, lang: string, signal?: AbortSignal): Promise<string> {
  const term = `"${termTranslit(zh, lang)}"`;
  const language = langName(lang);
  const spelling = isLatinLang(lang)
    ? `Hanyu Pinyin ${term} — never use Chinese characters`
    : `${language}-script phonetic transcription ${term} — never use Chinese characters, never write Latin-letter Hanyu Pinyin`;
  const message = [
    `Explain the TCM / Chinese cultural term ${term} (conventional reference name: ${en}) thoroughly for a general reader, in ${language}.`,
    'Cover four aspects in one flowing text: (1) what it means / definition; (2) its role inside Traditional Chinese Medicine or Chinese cultural thought; (3) its classical texts or cultural background; (4) how it shows up in daily wellness practice and why it matters to a user of a health app.',
    `ALWAYS write the term itself as the ${spelling}, and never translate the term into ${language}. All explanatory prose must be in ${language}. Plain text only, no markdown, no headings, 100-160 words.`,
  ].join('\n');
  const reply = await aiComposeText(message, {
    lang,
    systemHint: `You are an expert annotator of Traditional Chinese Medicine and Chinese cultural terminology. ${termDirective(lang)}`,
    signal,
  });
  return reply.trim();
}
