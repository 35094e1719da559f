import type { UiDictionary } from '../uiDictionary';

export const RING: UiDictionary = {};
