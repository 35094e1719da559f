import type { UiDictionary } from '../uiDictionary';

export const PERSONA: UiDictionary = {};
