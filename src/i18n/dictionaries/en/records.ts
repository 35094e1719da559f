/*
 * Supplies an English dictionary that has no entries of its own.
 */
import type { UiDictionary } from '../uiDictionary';

export const RECORDS_EN: UiDictionary = {};
