import { aiLangDirective, isLatinLang } from './aiLangDirective';
import { classicByZh } from './glossary/classicTerms';
import { cultureByZh, findTerm, GLOSSARY, type GlossaryEntry } from './glossary/glossary';
import { withoutTitleMarks } from './glossary/translitTerm';
import { isZhLang } from './languageGroups';

/** How a language writes a Chinese term: by its sound, never by its meaning. Other texts come back unchanged. */
export function termTranslit(text: string, tag: string): string {
  if (isZhLang(tag)) return text;
  const entry = findTerm(text) ?? findTerm(withoutTitleMarks(text));
  if (!entry) return text;
  if (isLatinLang(tag)) return entry.py;
  return (classicByZh(text) ?? cultureByZh(text))?.translit[tag] ?? entry.py;
}

/** The spellings of all terms. Where two overlap in a text the earlier one wins: the longer term, then the glossary's order. */
const SPELLINGS = [...GLOSSARY]
  .sort((a, b) => b.zh.length - a.zh.length)
  .flatMap((entry) => [...new Set([entry.zh, withoutTitleMarks(entry.zh)])].map((text) => ({ text, entry })))
  .map((spelling, rank) => ({ ...spelling, rank }));

const SPELLINGS_BY_START = new Map<string, typeof SPELLINGS>();
for (const spelling of SPELLINGS) {
  const [start, ...more] = spelling.text;
  // Inside a text a single character is too often part of an ordinary word.
  if (!more.length) continue;
  SPELLINGS_BY_START.set(start, [...(SPELLINGS_BY_START.get(start) ?? []), spelling]);
}

/** Writes the terms inside a text by their sound. */
export function pinyinize(text: string, tag: string): string {
  // Most texts are translated by the time they come here and hold no Chinese.
  if (isZhLang(tag) || !/[\u4e00-\u9fff]/.test(text)) return text;
  const winner = strongestTermIn(text);
  if (!winner) return text;
  return text
    .split(winner.text)
    .map((part) => pinyinize(part, tag))
    .join(termTranslit(winner.entry.zh, tag));
}

function strongestTermIn(text: string) {
  let strongest: (typeof SPELLINGS)[number] | undefined;
  for (let at = 0; at < text.length; at += 1) {
    const found = SPELLINGS_BY_START.get(text[at])?.find((spelling) => text.startsWith(spelling.text, at));
    if (found && (!strongest || found.rank < strongest.rank)) strongest = found;
  }
  return strongest;
}

/** The terms of a text, longest first. What a term leaves on its two sides is read on as one text. */
export function termsInText(text: string): GlossaryEntry[] {
  const found = new Set<GlossaryEntry>();
  let rest = text;
  for (const spelling of SPELLINGS) {
    if (!rest.includes(spelling.text)) continue;
    found.add(spelling.entry);
    rest = rest.replaceAll(spelling.text, '');
  }
  return [...found];
}

/** What an AI request says about the language of its reply and about writing terms. */
export const termDirective = (tag: string): string =>
  aiLangDirective(tag) || '请用简体中文回复。中医与中国文化名词保持中文原字即可。';

/** Explains a term from what the glossary holds, for want of a written explanation. */
export function builtInFallback(entry: GlossaryEntry, tag: string): string {
  if (isZhLang(tag)) {
    const gloss = entry.gloss.replace(/。$/, '');
    return (
      `${entry.zh}（${entry.py}）属于中医与中国文化中的「${entry.en}」范畴。${gloss}。` +
      '在传统理论中，它用于描述人体与天地四时之间的一种关系或状态；理解这一名词，有助于读懂养生建议、' +
      '时辰节律与体质辨识背后的逻辑。日常可结合作息、饮食与情志调摄来体会其含义。'
    );
  }
  const term = termTranslit(entry.zh, tag);
  return (
    `${term} (${entry.en}) is a concept from Traditional Chinese Medicine and Chinese culture. ` +
    'In classical theory it belongs to the wider framework of yīn yáng, wǔ xíng and the correspondence between ' +
    'heaven, earth and the human body. It is commonly used when describing constitution, seasonal rhythm, daily ' +
    'wellness practice and the balance of jīng, qì and shén. When you meet this term in the app, read it as a ' +
    `cultural concept rather than a direct translation: ${term} is a phonetic transcription of its original ` +
    'Mandarin pronunciation, not a translated name.'
  );
}
