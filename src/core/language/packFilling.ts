import { aiComposeText } from '@/core/requests/aiCompose';
import { isLatinLang, transcriptSamples } from '@/i18n/aiLangDirective';
import { loadDictionary } from '@/i18n/dictionaries/localeDicts';
import { termsIn } from '@/i18n/glossary/glossary';
import { langEnName } from '@/i18n/languages';
import { termTranslit } from '@/i18n/termForms';

import { readTranslations } from './packReply';
import { loadUserDict, saveLastAsked, saveUserDict } from './userPacks';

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
 * Has missing texts translated into the user's pack and gives the number stored. A batch that fails is left out, and
 * its texts stay missing; where nothing came of all, the failure is the caller's to tell.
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
  const [pack, english, { faultOf }] = await Promise.all([
    loadUserDict(tag),
    loadDictionary('en-US'),
    import('@/i18n/dictionaries/textFaults'),
  ]);
  let added = 0;
  let failure: unknown;
  for (let start = 0; start < sources.length && !signal?.aborted; start += batchSize) {
    const batch = sources.slice(start, start + batchSize);
    try {
      for (const [source, translation] of await translateBatch(batch, tag, signal)) {
        const text = withEdgesOf(english[source] ?? source, translation);
        // One that lost a value or stayed Chinese would read worse than the English.
        if (translation === source.trim() || faultOf(source, text, tag)) continue;
        pack[source] = text;
        added += 1;
      }
      await saveUserDict(tag, pack);
      await saveLastAsked(tag, batch.at(-1)!);
    } catch (error) {
      failure = error;
    }
    onProgress?.({ done: start + batch.length, total: sources.length, added });
  }
  if (failure && !added) throw failure;
  return added;
}

/** Replies come without the blanks that part a text from what stands beside it. */
const withEdgesOf = (model: string, text: string) =>
  `${/^\s*/.exec(model)}${text}${/(?<!\s)\s*$/.exec(model)}`;
