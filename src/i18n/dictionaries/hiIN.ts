import texts from './hi-IN.json';
import type { UiDictionary } from './uiDictionary';

export const HI_DICT: UiDictionary = texts;
