import type { UiDictionary } from '../uiDictionary';

export const ANALYSES_EN: UiDictionary = {};
