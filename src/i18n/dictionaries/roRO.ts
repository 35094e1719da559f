import texts from './ro-RO.json';
import type { UiDictionary } from './uiDictionary';

export const RO_DICT: UiDictionary = texts;
