import texts from './no-NO.json';
import type { UiDictionary } from './uiDictionary';

export const NO_DICT: UiDictionary = texts;
