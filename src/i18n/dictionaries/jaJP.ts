import texts from './ja-JP.json';
import type { UiDictionary } from './uiDictionary';

export const JA_DICT: UiDictionary = texts;
