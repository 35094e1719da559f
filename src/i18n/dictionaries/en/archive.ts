import type { UiDictionary } from '../uiDictionary';

export const ARCHIVE: UiDictionary = {};
