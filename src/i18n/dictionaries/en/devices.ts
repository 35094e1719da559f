import type { UiDictionary } from '../uiDictionary';

export const DEVICES_EN: UiDictionary = {};
