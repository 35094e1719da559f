import type { UiDictionary } from '../uiDictionary';

export const CULTIVATION: UiDictionary = {};
