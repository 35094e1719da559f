import { tpl, type Translate } from './tpl';

/** Several words in one line, as the reader's language strings them together. */
export const listed = (t: Translate, words: readonly string[], separator = '、'): string =>
  words.map((word) => t(word)).join(t(separator));

/** Rows that begin large, in one line: a comma would make them one sentence, with capitals in its middle. */
export const apart = (t: Translate, rows: readonly string[], inChinese = '、'): string =>
  rows.join(t('；') === '；' ? inChinese : ' · ');

/** Colons and brackets are not the same in every language. */
export const labelled = (t: Translate, label: string, value: string | number): string =>
  tpl(t, '{label}：{value}', { label, value });
export const bracketed = (t: Translate, title: string, label: string | number): string =>
  tpl(t, '{title}（{label}）', { title, label });

/** A measured value with its unit; only a per cent sign stands close to the figures. */
export const inUnits = (t: Translate, value: string | number, unit: string): string =>
  unit ? `${value}${unit === '%' ? '' : ' '}${t(unit)}` : `${value}`;

/** What stands before the full stop of a text; three of them are none. */
const beforeStop = (text: string): string | undefined => /^([^]*[^.。])[.。]$/.exec(text)?.[1];

/** Quotation marks are not either, nor the side of them on which a full stop stands. */
export function quoted(t: Translate, text: string): string {
  const words = beforeStop(text);
  return words ? tpl(t, '「{text}。」', { text: words }) : tpl(t, '「{text}」', { text });
}
/** What somebody says, likewise. */
export function said(t: Translate, text: string): string {
  const words = beforeStop(text);
  return words ? tpl(t, '“{text}。”', { text: words }) : tpl(t, '“{text}”', { text });
}

/** Whole sentences, one after the other. */
export const passage = (t: Translate, sentences: readonly string[]): string =>
  sentences.join(/(?<!\s)\s*$/.exec(t('。'))![0]);

/** Makes one sentence of its parts. */
export const sentenceOf = (t: Translate, ...parts: string[]): string => {
  const text = parts.join(t('；'));
  return text.charAt(0).toUpperCase() + text.slice(1) + t('。').trimEnd();
};
