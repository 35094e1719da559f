/** How well the assistant knows somebody, by the number of signals. The app translates names and lines. */
const LEVELS = [
  { min: 0, name: '初识', desc: '澄岚开始感知你的存在' },
  { min: 30, name: '相熟', desc: '澄岚记得你常问什么' },
  { min: 100, name: '知意', desc: '澄岚听得出你没说完的半句' },
  { min: 300, name: '知心', desc: '澄岚知道什么时候该提醒，什么时候该安静' },
  { min: 800, name: '同频', desc: '澄岚的步子，和你的日子合在了一起' },
];

export function levelFor(count: number) {
  const place = LEVELS.findLastIndex(({ min }) => count >= min);
  const { min, name, desc } = LEVELS[place];
  const next = LEVELS[place + 1];
  return {
    level: { name, level: place + 1, desc },
    levelProgress: next ? (count - min) / (next.min - min) : 1,
    ...(next && { nextLevel: { min: next.min, name: next.name } }),
  };
}
