import type { UiDictionary } from '../uiDictionary';

export const MUSIC_EN: UiDictionary = {};
