import { tpl } from './tpl';

/** Pillars with what they count, such as "丙午年 庚子月 壬申日". */
export const pillarsIn = (t: (text: string) => string, text: string): string =>
  text.replace(/(\S\S)([年月日])/g, (_, pillar: string, unit: string) =>
    tpl(t, `{pillar}${unit}`, { pillar: t(pillar) }),
  );
