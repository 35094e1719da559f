import texts from './ru-RU.json';
import type { UiDictionary } from './uiDictionary';

export const RU_DICT: UiDictionary = texts;
