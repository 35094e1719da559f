import texts from './th-TH.json';
import type { UiDictionary } from './uiDictionary';

export const TH_DICT: UiDictionary = texts;
