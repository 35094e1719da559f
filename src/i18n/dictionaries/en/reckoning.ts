/*
 * Maps the Chinese texts of a wellness plan to English, with each Chinese text serving as the key
 * and braces marking slots that stay unfilled here.
 */
import type { UiDictionary } from '../uiDictionary';

/**
 * Slot names must be the same in key and value: with taboo "cold drinks", the last entry reads
 * "Avoid: cold drinks".
 */
export const RECKONING_EN: UiDictionary = {
  // A practice of the wellness plan
  调养任务: 'Wellness task',
  武术运动: 'Martial Arts',
  外治调理: 'External Care',
  情志修养: 'Emotional Care',
  '{minutes}分钟': '{minutes} min',
  操作步骤: 'Steps',
  材料: 'Materials',
  原理: 'How It Works',
  针对你的体质: 'For Your Constitution',
  方案参数: 'Details',
  '{label}：{value}': '{label}: {value}',
  '禁忌：{taboo}': 'Avoid: {taboo}',
};
