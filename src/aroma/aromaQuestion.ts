import { zh } from '@/i18n/zh';

/** What the screen asks the assistant; the blend follows on the next line, and what to take care of on the lines behind it. */
export const AROMA_QUESTION = zh(
  '你好，我想咨询芳香调理。请结合我的体质档案（体质类型、五行能量、精气神状态），为我推荐一组适合当下状态的精油配方建议，包括前调/中调/后调的搭配思路、推荐精油与滴数、基底油选择，以及使用方法和注意事项。',
);
