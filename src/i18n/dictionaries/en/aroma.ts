import type { UiDictionary } from '../uiDictionary';

export const AROMA_EN: UiDictionary = {};
