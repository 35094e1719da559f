import { listed } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';

import type { InnateBirthChart } from './innateChart';

/** Such as 辛金（阴金）. */
export const dayMasterWords = (t: Translate, { stem, wuxing, yinYang }: InnateBirthChart['riZhu']): string =>
  tpl(t, '{stem}{wx}（{yy}{wx2}）', { stem: t(stem), wx: t(wuxing), yy: t(yinYang), wx2: t(wuxing) });

export const favourText = (t: Translate, { xiYongShen, jiShen }: InnateBirthChart['riZhu']): string =>
  [
    tpl(t, '喜用神：{xi}', { xi: listed(t, xiYongShen) }),
    tpl(t, '忌神：{ji}', { ji: listed(t, jiShen) }),
  ].join(' ｜ ');

export const energyText = (t: Translate, { innateWuxingEnergy }: InnateBirthChart, separator = ' ') =>
  tpl(t, '先天五行：{list}', {
    list: innateWuxingEnergy.map(({ element, value }) => `${t(element)}${value}%`).join(separator),
  });

const matchText = (t: Translate, { comparison }: InnateBirthChart): string =>
  comparison
    ? tpl(t, '先天 vs 当下：吻合度 {score}% · {level}', {
        score: comparison.matchScore,
        level: t(comparison.matchLevel),
      })
    : '';

/** The innate type in words, to be passed on. */
export function innateShareText(t: Translate, reading: InnateBirthChart): string {
  const { fullName, element, yinyang } = reading.innateConstitution;
  const match = matchText(t, reading);
  return [
    t(reading.shareText ?? ''),
    tpl(t, '先天命格：{fullName}（{el}型 · {yy}）', {
      fullName: t(fullName),
      el: t(element),
      yy: t(yinyang),
    }),
    energyText(t, reading),
    ...(match ? [match] : []),
    t('—— 澄岚APP · 天生气质（生之来谓之精）'),
  ].join('\n');
}

/** The two types beside each other, in words. */
export function comparisonShareText(t: Translate, reading: InnateBirthChart): string {
  const { comparison, innateConstitution } = reading;
  if (!comparison) return '';
  const { currentConstitution, detail, matchScore, matchLevel, matchComment } = comparison;
  return [
    tpl(t, '我的先天 vs 当下：{t1}（先天{w1}）→ {t2}（当下{w2}）', {
      t1: t(innateConstitution.title),
      w1: t(detail.wuxing.innate),
      t2: t(currentConstitution.title),
      w2: t(detail.wuxing.current),
    }),
    tpl(t, '吻合度 {score}% · {level}', { score: matchScore, level: t(matchLevel) }),
    t(matchComment),
    t('—— 澄岚APP · 天生气质 #命与运的交汇'),
  ].join('\n');
}
