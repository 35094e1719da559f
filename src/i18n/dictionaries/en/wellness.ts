import type { UiDictionary } from '../uiDictionary';

export const WELLNESS_EN: UiDictionary = {};
