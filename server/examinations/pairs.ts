/** A text for those who read Chinese, and for all others. */
export type Pair = { zh: string; en: string };

/** How it is said: the texts with two sides have one in Chinese and one for all others. */
export type Telling = { isChinese: boolean; told: (text: string) => string };

/** The second one is in Chinese too, until `inLanguage` says it to somebody. */
export const pair = (zh: string, en = zh): Pair => ({ zh, en });

/** Says the second text of every pair in a reply. */
export const inLanguage = <T>(reply: T, told: (text: string) => string): T =>
  JSON.parse(JSON.stringify(reply), (key, value) => (/^(en|nameEn)$/.test(key) ? told(value) : value));
