/*
 * Exports an English dictionary without entries, typed like its neighbours so that it can be used
 * the same way.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * Looking up a Chinese text here finds no English. That an empty object fits the type also means
 * that no key is required, so a left-out translation is not a compile error.
 */
export const STORE_REPORT_EN: UiDictionary = {};
