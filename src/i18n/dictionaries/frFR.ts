import texts from './fr-FR.json';
import type { UiDictionary } from './uiDictionary';

export const FR_DICT: UiDictionary = texts;
