import texts from './nl-NL.json';
import type { UiDictionary } from './uiDictionary';

export const NL_DICT: UiDictionary = texts;
