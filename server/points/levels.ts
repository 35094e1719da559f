/** What a user has earned in all makes their level. The bonus is a share of what tasks earn. */
export const LEVELS = [
  { name: '凡尘', from: 0, bonus: 0, icon: 'seedling', color: '#A8A0A0' },
  { name: '善人', from: 100, bonus: 0.05, icon: 'leaf', color: '#6FCF97' },
  { name: '贤者', from: 500, bonus: 0.15, icon: 'spa', color: '#7954FF' },
  { name: '仁者', from: 2000, bonus: 0.2, icon: 'tree', color: '#F5A623' },
  { name: '澄岚', from: 5000, bonus: 0.3, icon: 'star', color: '#FF6B6B' },
  { name: '觉醒', from: 10_000, bonus: 0.4, icon: 'sun', color: '#2AA5A0' },
  { name: '悟道', from: 20_000, bonus: 0.5, icon: 'infinity', color: '#4B3FA7' },
] as const;

export const levelAt = (total: number) => LEVELS.findLast(({ from }) => total >= from) ?? LEVELS[0];
