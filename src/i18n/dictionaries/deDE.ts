import texts from './de-DE.json';
import type { UiDictionary } from './uiDictionary';

export const DE_DICT: UiDictionary = texts;
