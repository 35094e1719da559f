import type { Call } from './area';

/** Whether the caller's app speaks any kind of Chinese. */
export const readsChinese = ({ header }: Pick<Call, 'header'>): boolean =>
  /^zh/i.test(header('x-lang') || 'zh-CN');
