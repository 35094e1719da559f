import { listed } from '@/i18n/joined';
import { pillarsIn } from '@/i18n/pillarWords';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { LuckLevel, LuckPersonalTip, LuckToday } from './luckToday';

const LUCK_SHARE_LINES: Record<LuckLevel, string> = zh({
  大吉: '今日大吉！天时地利，诸事皆宜！你们也来测测今日运气 #澄岚今日运气',
  吉: '今日运气不错，顺势而为，事半功倍～ #澄岚今日运气',
  平: '今日运气平平，稳中求进，守正待时 #澄岚今日运气',
  慎: '今日宜静不宜动，养精蓄锐 #澄岚今日运气',
  避: '今日宜闭藏守拙，无为而治 #澄岚今日运气',
});

export const luckyWords = (t: Translate, { color, direction, time }: LuckToday['luck']['lucky']) => ({
  color: t(color),
  dir: t(direction),
  time: time.split(' ').map(t).join(' '),
});

/** The day in words, to be passed on. */
export function buildLuckShareText(t: Translate, today: LuckToday, tip?: LuckPersonalTip): string {
  const { luck, ganzhiDate } = today;
  return [
    t(LUCK_SHARE_LINES[luck.level] ?? LUCK_SHARE_LINES.平),
    tpl(t, '运势评级：{level}（{score}分）｜ 今日{wx}行当令', {
      level: t(luck.level),
      score: luck.score,
      wx: t(luck.dominantWuxing),
    }),
    tpl(t, '宜：{yi} ｜ 忌：{ji}', { yi: listed(t, luck.yi), ji: listed(t, luck.ji) }),
    tpl(t, '幸运色：{color} ｜ 幸运方：{dir} ｜ 幸运时：{time}', luckyWords(t, luck.lucky)),
    tip && tpl(t, '今日专属：{focus}', { focus: t(tip.stateFocus) }),
    tpl(t, '—— 澄岚APP · 天命日签（{date}）', { date: pillarsIn(t, ganzhiDate) }),
  ]
    .filter(Boolean)
    .join('\n');
}
