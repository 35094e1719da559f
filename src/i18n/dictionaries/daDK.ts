import texts from './da-DK.json';
import type { UiDictionary } from './uiDictionary';

export const DA_DICT: UiDictionary = texts;
