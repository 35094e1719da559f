import type { UiDictionary } from '../uiDictionary';

export const FAMILY_EN: UiDictionary = {};
