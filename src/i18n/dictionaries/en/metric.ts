import type { UiDictionary } from '../uiDictionary';

export const METRIC_EN: UiDictionary = {};
