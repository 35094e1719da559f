import { tpl, type Translate } from '@/i18n/tpl';

import type { MetricCard } from './metricCard';

/** All that a page knows of a metric, with the question that goes to the conversation. */
export function buildConsultMessage(card: MetricCard, t: Translate): string {
  const joined = (texts: readonly string[]) => texts.map((text) => text.replace(/。$/, '')).join(t('；'));
  const list = (texts: readonly string[] = []) => joined(texts.map(t));
  const line = (template: string, v: string) => v && tpl(t, template, { v });
  const {
    memberName: name = '',
    title,
    current,
    status,
    range,
    dayDelta,
    weekDelta,
    desc,
    trendStats,
  } = card;
  return [
    tpl(t, '【健康档案·深度咨询】心身人事 · 实时体征监测 · {title}', { title: t(title) }),
    name && tpl(t, '这是家人「{name}」的数据，请针对{name}来分析。', { name }),
    tpl(t, '当前状态：{cur}（{status}），参考范围：{range}', {
      cur: t(current),
      status: t(status),
      range: t(range),
    }),
    tpl(t, '变化：较昨日 {day} ｜ 较上周 {week}', { day: t(dayDelta), week: t(weekDelta) }),
    line('整体描述：{v}', desc ? t(desc) : ''),
    line('趋势统计：{v}', t(trendStats)),
    line('当前值分析：{v}', list(card.currentAnalysis)),
    line('周期对比：{v}', list(card.periodCompare)),
    line(
      '中医关联速览：{v}',
      joined((card.tcm ?? []).map(({ title: source, text }) => `${t(source)}——${t(text)}`)),
    ),
    t(
      '请基于以上数据，从四个方面为我展开更全面细致的分析：① 当前状态的根本原因与脏腑气血机理；② 若不加干预可能的发展影响；③ 六维调养路径（饮食搭配/生活起居/情志调理/经络穴位/武术导引/呼吸吐纳）的优先级与具体执行建议；④ 需要警惕的信号与就医提示。',
    ),
  ]
    .filter(Boolean)
    .join('\n');
}
