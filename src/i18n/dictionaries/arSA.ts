import texts from './ar-SA.json';
import type { UiDictionary } from './uiDictionary';

export const AR_DICT: UiDictionary = texts;
