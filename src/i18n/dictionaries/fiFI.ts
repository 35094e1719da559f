import texts from './fi-FI.json';
import type { UiDictionary } from './uiDictionary';

export const FI_DICT: UiDictionary = texts;
