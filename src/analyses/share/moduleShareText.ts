import { tpl } from '@/i18n/tpl';

import type { ArchiveModuleDetail } from '../modules/moduleRecords';

/** What to do about it: the second line of the reading, without the dot that may lead it. */
export const adviceIn = ({ tcmAnalysis }: ArchiveModuleDetail): string =>
  (tcmAnalysis.lines[1] ?? '').replace(/^·\s*/, '').trim();

/** A module in words, for other apps. */
export function buildShareText(detail: ArchiveModuleDetail, t: (text: string) => string): string {
  const { title, dimension, score, rating, dayDelta, constitutionImpact } = detail;
  return [
    `【${t('澄岚·生命档案')}】${tpl(t, '{name}维度', { name: t(dimension) })} · ${title}`,
    tpl(t, '当前得分：{score}分（{rating}），较昨日 {delta}', {
      score: score ?? '--',
      rating: t(rating),
      delta: dayDelta,
    }),
    '',
    `【${t('体质影响')}】`,
    constitutionImpact.lines[0] ?? '',
    '',
    `【${t('中医建议')}】`,
    adviceIn(detail),
    '',
    `* ${t('本数据仅供参考，不构成医疗诊断')} *`,
  ].join('\n');
}
