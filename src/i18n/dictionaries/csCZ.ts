import texts from './cs-CZ.json';
import type { UiDictionary } from './uiDictionary';

export const CS_DICT: UiDictionary = texts;
