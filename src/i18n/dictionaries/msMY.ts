import texts from './ms-MY.json';
import type { UiDictionary } from './uiDictionary';

export const MS_DICT: UiDictionary = texts;
