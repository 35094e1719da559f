import type { UiDictionary } from '../uiDictionary';

export const AUTOMATION_EN: UiDictionary = {};
