import type { UiDictionary } from '../uiDictionary';

export const CALLS: UiDictionary = {};
