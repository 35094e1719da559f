import { tpl } from './tpl';

/** Pillars with what they count, such as "丙午年 庚子月 壬申日". Lines break between two of them only. */
export const pillarsIn = (t: (text: string) => string, text: string): string =>
  text.replace(/(\S\S)([年月日])/g, (_, pillar: string, unit: string) =>
    tpl(t, `{pillar}${unit}`, { pillar: t(pillar) }).replaceAll(' ', '\u00a0'),
  );
