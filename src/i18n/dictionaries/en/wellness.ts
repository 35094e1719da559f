import type { UiDictionary } from '../uiDictionary';

export const WELLNESS: UiDictionary = {};
