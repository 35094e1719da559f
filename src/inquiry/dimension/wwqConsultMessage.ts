import type { WwqDimensionCard } from './wwqCard';

const REQUEST =
  '请基于以上数据，从四个方面为我展开更全面细致的分析：① 当前状态的根本原因与脏腑气血机理；② 若不加干预可能的发展影响；③ 六维调养路径（饮食搭配/生活起居/情志调理/经络穴位/武术导引/呼吸吐纳）的优先级与具体执行建议；④ 需要警惕的信号与就医提示。';

/** What the page knows, as the first thing said to the assistant, who reads Chinese whatever the user does. */
export function wwqConsultMessage(card: WwqDimensionCard, t: (text: string) => string): string {
  const { title, current, status, range, desc, trendStats, currentAnalysis, periodCompare, tcm } = card;
  const listed = (label: string, texts: readonly string[] | null | undefined) =>
    texts?.length ? [`${label}：${texts.join('；')}`] : [];
  return [
    `【${t('健康档案·深度咨询')}】${t('心身人事')} · ${t('望闻问切')} · ${title}`,
    `当前状态：${current}（${status}），参考范围：${range}`,
    ...(desc ? [`整体描述：${desc}`] : []),
    `趋势统计：${trendStats}`,
    ...listed('当前值分析', currentAnalysis),
    ...listed('周期对比', periodCompare),
    ...listed(
      '中医关联速览',
      tcm?.map((note) => `${note.title}——${note.text}`),
    ),
    REQUEST,
  ].join('\n');
}
