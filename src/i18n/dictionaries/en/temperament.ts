import type { UiDictionary } from '../uiDictionary';

export const TEMPERAMENT_EN: UiDictionary = {};
