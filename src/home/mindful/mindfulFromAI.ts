import { doubleHourOf } from '@/almanac/doubleHours';
import { aiComposeText } from '@/core/requests/aiCompose';
import { changePersonal, readPersonal } from '@/core/storage/personalKv';
import { termDirective } from '@/i18n/termForms';

import type { MindfulLine } from './linesByLanguage';
import { hash, sanitizeMindfulLine, type MindfulContext } from './mindfulLines';

const SYSTEM_HINT =
  '你是澄岚 APP 的正念引导语撰写助手。只输出两行纯文本：第一行为 2–5 字短句，第二行为 8–15 字引导语，与第一行呼应。' +
  '【硬性格式】两行都不得出现任何符号：禁止标点、空格、逗号句号、引号括号、破折号省略号，尤其禁止 Markdown 标记（如 ##、**、*、-、> 等）；' +
  '每行不得超过 15 个字；不要编号、不要前后缀、不要解释。' +
  '请结合中国文化典籍经典，自然化用《黄帝内经》《道德经》《庄子》《易经》《论语》《淮南子》等典籍的意象与句意，' +
  '精简、温暖克制、不说教、不空洞鸡汤；不堆砌术语、不编造或直引原文、不做医疗承诺。';

/** Has the AI write a pair for this moment; none when it cannot be reached or answers too little. */
export async function mindfulFromAI(context: MindfulContext): Promise<MindfulLine | undefined> {
  const { hour, constitution, solarTerm, lifeIndex, emotion } = context;
  const lang = context.lang || 'zh-CN';
  const facts = [
    constitution && `我的体质：${constitution}`,
    `当前时辰：${doubleHourOf(hour ?? new Date().getHours()).name}`,
    solarTerm && `节气：${solarTerm}`,
    typeof lifeIndex === 'number' && `生命指数：${lifeIndex}`,
    emotion && `最近情志：${emotion}`,
  ].filter(Boolean);
  const request = `${facts.join('；')}\n请据此写一条此刻最适合我的正念引导语，只给两行纯文字。`;

  // Without the service there are lines enough: nobody needs to know.
  const reply = await aiComposeText(request, { lang, systemHint: SYSTEM_HINT + termDirective(lang) }).catch(
    () => '',
  );
  const [head, line] = reply
    .split(/\r?\n/)
    .map((text) => text.trim())
    .filter(Boolean);
  if (!line) return undefined;
  const pair = sanitizeMindfulLine([head, line], lang);
  await remember(pair, lang);
  return pair;
}

const KEPT = 8;
const cacheKey = (lang: string) => `mindful.ai.v1.${lang || 'zh-CN'}`;
const pairsIn = (value: unknown) => (Array.isArray(value) ? (value as unknown[]) : undefined);

const remember = (pair: MindfulLine, lang: string) =>
  changePersonal(cacheKey(lang), pairsIn, (pairs = []) => [JSON.stringify(pair), ...pairs].slice(0, KEPT));

/** One of the pairs that the AI wrote before; none when there is none yet. */
export async function cachedMindful(lang: string): Promise<MindfulLine | undefined> {
  const cache = (await readPersonal(cacheKey(lang), pairsIn)) ?? [];
  try {
    const [head, line] = JSON.parse(cache[hash(`${Date.now()}`) % cache.length] as string);
    return typeof head === 'string' ? sanitizeMindfulLine([head, line], lang) : undefined;
  } catch {
    return undefined;
  }
}
