import { aiComposeText } from '@/core/requests/aiCompose';
import { isLatinLang, transcriptSamples } from '@/i18n/aiLangDirective';
import { termsIn } from '@/i18n/glossary/glossary';
import { langEnName } from '@/i18n/languages';
import { termTranslit } from '@/i18n/termForms';

import { readTranslations } from './packReply';
import { loadUserDict, saveUserDict } from './userPacks';

export type LangPackProgress = {
  /** Texts handled so far. */
  done: number;
  total: number;
  /** Translations stored so far. */
  added: number;
};

/** Has the AI translate interface texts in one request. */
export async function translateBatch(
  sources: readonly string[],
  tag: string,
  signal?: AbortSignal,
): Promise<Map<string, string>> {
  if (!sources.length) return new Map();
  const systemHint =
    `你是本地化翻译引擎。把给定的简体中文界面文案翻译为${langEnName(tag)}。\n` +
    '要求：只输出一个 JSON 数组，顺序与输入完全一致，元素为译文字符串；不要解释、不要代码块标记。\n' +
    '保持界面文案简短（按钮与标签尤其要短），保留占位符与省略号。\n' +
    termRule(sources, tag) +
    '无法翻译时原样输出中文。';
  const reply = await aiComposeText(JSON.stringify(sources), { lang: tag, systemHint, signal });
  return readTranslations(reply, sources);
}

function termRule(sources: readonly string[], tag: string): string {
  if (!isLatinLang(tag)) {
    const name = langEnName(tag);
    return (
      `中医/传统文化名词一律用${name}文字转写汉字普通话读音、绝不意译含义、绝不写汉字、绝不写拉丁字母拼音；` +
      `转写示例（汉字读音的${name}文字拼写）：${transcriptSamples(tag)}。\n`
    );
  }
  const examples = sources
    .flatMap((source) => termsIn(source).slice(0, 1))
    .slice(0, 10)
    .map(({ zh }) => `${zh}=${termTranslit(zh, tag)}`);
  if (!examples.length) return '';
  return `中医/传统文化名词一律用带声调汉语拼音书写、不写汉字、不意译、不加括号英文注释，例如：${examples.join('；')}。\n`;
}

/**
 * Has missing texts translated into the user's pack and gives the number stored. A batch that fails is left out:
 * its texts stay missing, and the next fill begins with them.
 */
export async function fillMissingLangPack(
  tag: string,
  sources: readonly string[],
  options: {
    onProgress?: (progress: LangPackProgress) => void;
    batchSize?: number;
    signal?: AbortSignal;
  } = {},
): Promise<number> {
  const { onProgress, batchSize = 40, signal } = options;
  const pack = await loadUserDict(tag);
  let added = 0;
  for (let start = 0; start < sources.length && !signal?.aborted; start += batchSize) {
    const batch = sources.slice(start, start + batchSize);
    const translations = await translateBatch(batch, tag, signal).catch(() => new Map<string, string>());
    for (const [source, translation] of translations) {
      if (translation === source) continue;
      pack[source] = translation;
      added += 1;
    }
    await saveUserDict(tag, pack);
    onProgress?.({ done: start + batch.length, total: sources.length, added });
  }
  return added;
}
