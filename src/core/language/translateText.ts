import { aiComposeText } from '@/core/requests/aiCompose';
import { langEnName } from '@/i18n/languages';

/** Has the AI translate what a person or the assistant wrote. */
export async function translateText(
  text: string,
  { lang, from, signal }: { lang: string; from?: string; signal?: AbortSignal },
): Promise<string> {
  const translation = await aiComposeText(from ? `[原文语言：${from}]\n${text}` : text, {
    lang,
    systemHint:
      'You are a translation engine. Output only the translation, no explanations, titles or quotes. ' +
      `Target language: ${langEnName(lang)}. Keep the original tone and paragraph structure.`,
    signal,
  });
  return translation || text;
}
