import type { UiDictionary } from '../uiDictionary';

export const INQUIRY: UiDictionary = {};
