import texts from './el-GR.json';
import type { UiDictionary } from './uiDictionary';

export const EL_DICT: UiDictionary = texts;
