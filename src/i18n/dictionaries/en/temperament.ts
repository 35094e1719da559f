import type { UiDictionary } from '../uiDictionary';

export const TEMPERAMENT: UiDictionary = {};
