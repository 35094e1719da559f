import type { UiDictionary } from '../uiDictionary';

export const DEVICES: UiDictionary = {};
