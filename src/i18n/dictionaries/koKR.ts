import texts from './ko-KR.json';
import type { UiDictionary } from './uiDictionary';

export const KO_DICT: UiDictionary = texts;
