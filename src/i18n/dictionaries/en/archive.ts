import type { UiDictionary } from '../uiDictionary';

export const ARCHIVE_EN: UiDictionary = {};
