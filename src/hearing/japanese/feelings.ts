/*
 * Supplies Japanese pattern sources for feeling unwell and physical effort.
 */
import type { FeelingWords } from '../danger/feelingWords';

export const JAPANESE_FEELINGS: FeelingWords = {
  unwell: 'めまい|ふら|苦し|息切れ|うとうと|ぼんやり|痛[いく]|しびれ|震え|だる',
  exerted: '走っ|運動|ジョギング',
};
