import texts from './hu-HU.json';
import type { UiDictionary } from './uiDictionary';

export const HU_DICT: UiDictionary = texts;
