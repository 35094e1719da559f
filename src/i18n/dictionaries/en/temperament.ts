/*
 * Provides a single English entry, a title made of a name and the word for temperament.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * The spaces and the middle dot belong to the key, which is why it is quoted and has to match
 * exactly.
 */
export const TEMPERAMENT_EN: UiDictionary = {
  '澄岚 · 气质': 'Chenglan · Temperament',
};
