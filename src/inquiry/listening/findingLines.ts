import { tpl, type Translate } from '@/i18n/tpl';

import { SMELL_INTENSITY_OPTIONS, SMELL_TYPE_OPTIONS } from './examinationWords';
import type { SmellMeasureRequest, WenDiagnosisResult } from './wenDiagnosisApi';

const VOICE_GROUNDS = 2;
const SMELL_GROUNDS = 3;

/** What listening found, in the lines that the interview goes by. */
export function voiceFindings(result: WenDiagnosisResult, t: Translate): string[] {
  const { wuyinDominant: yin, voiceQuality: quality } = result.feature ?? {};
  return [
    ...(result.dominantZangfu || result.syndrome
      ? [tpl(t, '闻诊·声音：主脏腑{zf}，证型{syn}', organAndSyndrome(result, t))]
      : []),
    ...(yin || quality
      ? [
          tpl(t, '闻诊·声音：五音{yin}偏盛，音质{quality}', {
            yin: t(yin || '未判定'),
            quality: t(quality || '未判定'),
          }),
        ]
      : []),
    ...(typeof result.healthScore === 'number'
      ? [tpl(t, '闻诊·声音：评分{score}（{level}），置信度{conf}%', scoreOf(result, t))]
      : []),
    ...(result.evidence ?? []).slice(0, VOICE_GROUNDS).map((v) => tpl(t, '闻诊·声音依据：{v}', { v })),
  ];
}

/** What was told of a smell, and what that came to. */
export function smellFindings(result: WenDiagnosisResult, told: SmellMeasureRequest, t: Translate): string[] {
  const { smellType, intensity, source, onset, symptoms } = told;
  return [
    tpl(t, '闻诊·气味：{type}气（{desc}·{src}·{onset}·强度{label}）', {
      type: t(smellType),
      desc: t(SMELL_TYPE_OPTIONS.find(({ key }) => key === smellType)!.desc),
      src: t(source),
      onset: t(onset),
      label: t(SMELL_INTENSITY_OPTIONS.find(({ value }) => value === intensity)!.label),
    }),
    ...(symptoms.length ? [tpl(t, '闻诊·气味伴随：{list}', { list: symptoms.map(t).join(t('、')) })] : []),
    ...(result.dominantZangfu || result.syndrome
      ? [tpl(t, '闻诊·气味：主脏腑{zf}，证型{syn}', organAndSyndrome(result, t))]
      : []),
    ...(typeof result.healthScore === 'number'
      ? [tpl(t, '闻诊·气味：评分{score}（{level}），置信度{conf}%', scoreOf(result, t))]
      : []),
    ...(result.evidence ?? []).slice(0, SMELL_GROUNDS).map((v) => tpl(t, '闻诊·气味依据：{v}', { v })),
  ];
}

const organAndSyndrome = ({ dominantZangfu, syndrome }: WenDiagnosisResult, t: Translate) => ({
  zf: t(dominantZangfu || '未判定'),
  syn: t(syndrome || '未判定'),
});

const scoreOf = ({ healthScore, healthLevel, confidence }: WenDiagnosisResult, t: Translate) => ({
  score: healthScore,
  level: t(healthLevel || '未分级'),
  conf: wholePercent(confidence) ?? 0,
});

export const wholePercent = (confidence: unknown): number | undefined =>
  typeof confidence === 'number' ? Math.round(confidence * 100) : undefined;
