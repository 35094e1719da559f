import texts from './tr-TR.json';
import type { UiDictionary } from './uiDictionary';

export const TR_DICT: UiDictionary = texts;
