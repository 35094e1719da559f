import texts from './id-ID.json';
import type { UiDictionary } from './uiDictionary';

export const ID_DICT: UiDictionary = texts;
