import type { UiDictionary } from '../uiDictionary';

export const HOME: UiDictionary = {};
