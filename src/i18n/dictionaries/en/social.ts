import type { UiDictionary } from '../uiDictionary';

export const SOCIAL: UiDictionary = {};
