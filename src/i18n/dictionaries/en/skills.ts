/*
 * Exports an empty dictionary, so it supplies no English wording itself.
 */
import type { UiDictionary } from '../uiDictionary';

export const SKILLS_EN: UiDictionary = {};
