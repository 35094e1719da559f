import { zh } from '@/i18n/zh';

/** How somebody eats, in their own words. */
export type DietRecord = {
  staples: string;
  /** In the order in which they were chosen. */
  taste: string[];
  hometown: string;
  avoid: string;
  description: string;
};

export const NO_DIET: DietRecord = { staples: '', taste: [], hometown: '', avoid: '', description: '' };

/** The words are kept as they are. */
export const STAPLE_OPTIONS = ['米饭为主', '面食为主', '米面均衡', '杂粮粗粮', '粥品为主', '其他'];
export const TASTE_OPTIONS = ['清淡', '偏咸', '偏甜', '嗜辣', '嗜酸', '偏油', '喜鲜', '重口'];
export const MOST_TASTES = 6;

/** Why it cannot be kept yet. */
export function wrongDiet({ staples, taste }: DietRecord): string | undefined {
  if (!staples) return zh('请选择主食习惯');
  return taste.length ? undefined : zh('请至少选择一项口味偏好');
}
