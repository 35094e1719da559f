import type { UiDictionary } from '../uiDictionary';

export const CHAT: UiDictionary = {};
