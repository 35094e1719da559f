import type { UiDictionary } from '../uiDictionary';

export const POINTS: UiDictionary = {};
