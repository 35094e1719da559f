import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { ArchiveModuleDetail } from './moduleRecords';

const HEAVEN = zh('天文运气');
const EARTH = zh('地理水土');

export const dimensionName = (dimension: string) => (dimension === '天' ? HEAVEN : EARTH);

/** What the assistant is told of a module before it is asked about it. */
export function buildModuleConsultMessage(detail: ArchiveModuleDetail, t: Translate): string {
  const { title, score, rating, dayDelta, dataRows, constitutionImpact, tcmAnalysis } = detail;
  const told = (text: string, name: string, parts: readonly string[]) =>
    parts.length ? [tpl(t, text, { [name]: parts.join(t('；')) })] : [];
  return [
    tpl(t, '【健康档案·深度咨询】{dim} · {title}', { dim: t(dimensionName(detail.dimension)), title }),
    tpl(t, '当前得分：{score}分（{rating}），较昨日 {delta}', {
      score: score ?? '--',
      rating: t(rating),
      delta: dayDelta,
    }),
    ...told(
      zh('数据详情：{rows}'),
      'rows',
      dataRows.map(({ label, value }) => `${label} ${value}`),
    ),
    ...told(zh('对应体质影响：{lines}'), 'lines', constitutionImpact.lines),
    ...told(zh('中医关联速览：{lines}'), 'lines', tcmAnalysis.lines),
    t(
      '请基于以上数据，从四个方面为我展开更全面细致的分析：① 当前状态的根本原因与脏腑气血机理；② 若不加干预可能的发展影响；③ 六维调养路径（饮食搭配/生活起居/情志调理/经络穴位/武术导引/呼吸吐纳）的优先级与具体执行建议；④ 需要警惕的信号与就医提示。',
    ),
  ].join('\n');
}
