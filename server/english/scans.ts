import type { OwnEnglish } from '../languages/ownTexts';

/** What is said of a thing that the scanner has recognised. */
export const SCANS_IN_ENGLISH: OwnEnglish = {
  '名称由 AI 认出，可能有误。不认识的植物和菌子不要入口。':
    'An AI named it and may be wrong. Never eat plants or mushrooms that you don’t know.',
};
