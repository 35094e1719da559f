import texts from './it-IT.json';
import type { UiDictionary } from './uiDictionary';

export const IT_DICT: UiDictionary = texts;
