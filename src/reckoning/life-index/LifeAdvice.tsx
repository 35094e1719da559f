import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { tpl } from '@/i18n/tpl';
import { Points } from '@/reckoning/look/Lines';

import type { LifeIndexReport } from './lifeIndexReport';
import { getShengKeRelation, hoursOfNow, peakOf, relationKindOf } from './lifeIndexRules';

/** What to do: in this double-hour, as somebody of this nature, and always. */
export function LifeAdvice({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const { current } = hoursOfNow(report);
  const peak = peakOf(report.shichen);
  const { element } = report.constitution;
  const relation = getShengKeRelation(element, current.element);
  const isOvercome = relationKindOf(relation) === 'overcoming';
  const organ = t(current.organ);
  return (
    <>
      <Plaque title={t('今日时辰专属建议')} icon="time-outline">
        <Points
          lines={[
            tpl(t, '时辰指引：{desc}', { desc: t(current.desc) }),
            tpl(t, '经络养护：关注{organ}经气血流注，顺时而为', { organ }),
            tpl(t, '峰值参考：今日{name}（{time}）指数最高，宜安排要事', {
              name: t(peak.name),
              time: peak.time,
            }),
          ]}
        />
      </Plaque>
      <Plaque title={t('基于气质修正的建议')} icon="leaf-outline">
        <Points
          lines={[
            !!element &&
              tpl(t, '{wx}型体质注意{mode}{organ}经（{rel}）', {
                wx: t(element),
                mode: isOvercome ? t('调和') : t('顺应'),
                organ,
                rel: t(relation),
              }),
            t('保持规律作息，顺应时辰节律'),
          ]}
        />
      </Plaque>
      <Plaque title={t('通用调理建议')} icon="heart-outline">
        <Points
          lines={[t('保持充足睡眠，子时前入睡'), t('适度运动，促进气血运行'), t('饮食均衡，养护脾胃')]}
        />
      </Plaque>
    </>
  );
}
