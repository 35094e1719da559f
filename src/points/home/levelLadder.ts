import { zh } from '@/i18n/zh';

import { POINTS_COLORS } from '../look/pointsColors';

/** The levels that everybody sees. Where a user stands on the ladder is for the service to say. */
export const FUBAO_BASE_LEVELS = zh([
  { name: '凡尘', range: '0-99', color: '#A8A0A0', icon: 'seedling', benefit: '解锁基础积福功能' },
  { name: '善人', range: '100-499', color: '#6FCF97', icon: 'leaf', benefit: '任务福气加成 5%' },
  { name: '贤者', range: '500-1999', color: '#7954FF', icon: 'spa', benefit: '任务福气加成 15%' },
  {
    name: '仁者',
    range: '2000-4999',
    color: '#F5A623',
    icon: 'tree',
    benefit: '任务福气加成 20%',
  },
  {
    name: '澄岚',
    range: '5000+',
    color: '#FF6B6B',
    icon: 'star',
    benefit: '任务福气加成 30%',
  },
] as const);

/** Where everybody stands of whom nothing is known. */
export const FIRST_LEVEL = { name: zh('凡尘'), icon: 'spa', color: POINTS_COLORS.violet, progress: 0 };

/** Where a level begins, as the ladder writes it; undefined for a hidden one. */
export const lowerBoundOf = (level: string | undefined): string | undefined =>
  FUBAO_BASE_LEVELS.find(({ name }) => name === level)?.range.split('-')[0];
