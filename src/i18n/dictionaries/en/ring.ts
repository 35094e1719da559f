import type { UiDictionary } from '../uiDictionary';

export const RING_EN: UiDictionary = {};
