import { tpl } from './tpl';

type Translate = (text: string) => string;

/** Colons and brackets are not the same in every language. */
export const labelled = (t: Translate, label: string, value: string | number): string =>
  tpl(t, '{label}：{value}', { label, value });
export const bracketed = (t: Translate, title: string, label: string | number): string =>
  tpl(t, '{title}（{label}）', { title, label });
