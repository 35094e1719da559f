/** A text for those who read Chinese, and for all others. */
export type Pair = { zh: string; en: string };

export const pair = (zh: string, en: string): Pair => ({ zh, en });
