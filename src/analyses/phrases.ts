import { tpl } from '@/i18n/tpl';

type Translate = (text: string) => string;

/** Colons and brackets are not the same in every language. */
export const labelled = (t: Translate, label: string, value: string) =>
  tpl(t, '{label}：{value}', { label, value });
export const bracketed = (t: Translate, title: string, label: string) =>
  tpl(t, '{title}（{label}）', { title, label });

/** Stands behind a score in a curve. */
export const pointsUnit = (t: Translate) => tpl(t, '{n}分', { n: '' });
