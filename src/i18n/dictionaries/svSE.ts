import texts from './sv-SE.json';
import type { UiDictionary } from './uiDictionary';

export const SV_DICT: UiDictionary = texts;
