import texts from './es-ES.json';
import type { UiDictionary } from './uiDictionary';

export const ES_DICT: UiDictionary = texts;
