import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { Bar } from '../findings/Bar';
import { FindingCard, FindingLines } from '../findings/FindingCard';
import { FindingTag, FindingTags } from '../findings/FindingTags';

import { FUSED, ORGAN_COLORS, TONE_ORGANS } from './examinationWords';
import { wholePercent } from './findingLines';
import type { WenDiagnosisResult } from './wenDiagnosisApi';

type WenResultProps = { result: WenDiagnosisResult; onAgain: () => void };

/** What one examination has found, and what to do about it. */
export function WenResult({ result, onAgain }: WenResultProps) {
  const { palette, t } = useSettings();
  const { type, feature, zangfuScores, evidence, fusion, recommendations } = result;
  const energies = feature?.energyDistribution;
  return (
    <>
      <Outcome result={result} />
      {type === 'voice' && energies && (
        <FindingCard icon="musical-notes-outline" title={t('五音能量分布')}>
          <WuyinBars energyDistribution={energies} />
          <View>
            <Text size="detail" tone="sub">
              {tpl(t, '音质：{q} · 主导五音：{w}（{zf}）', {
                q: t(feature.voiceQuality ?? ''),
                w: t(feature.wuyinDominant ?? ''),
                zf: t(entryIn(TONE_ORGANS, feature.wuyinDominant) ?? ''),
              })}
            </Text>
            <Text size="detail" tone="sub">
              {tpl(t, '情绪基调：{v}', { v: t(feature.emotionalTone ?? '') })}
            </Text>
          </View>
        </FindingCard>
      )}
      {type === 'smell' && (
        <FindingCard icon="flask-outline" title={t('气味特征')}>
          <FindingTags>
            {(
              [
                [t('五臭'), feature?.smellType],
                [t('来源'), feature?.source],
                [t('发作'), feature?.onset],
              ] as const
            ).map(([name, value]) => (
              <FindingTag key={name} text={labelled(t, name, t(value ?? ''))} />
            ))}
          </FindingTags>
        </FindingCard>
      )}
      <FindingCard icon="body-outline" title={t('脏腑辨证评分')}>
        <ZangfuBars zangfuScores={zangfuScores ?? {}} />
      </FindingCard>
      {!!evidence?.length && (
        <FindingCard icon="analytics-outline" title={t('辨证依据')}>
          <FindingLines icon="ellipse" texts={evidence} />
        </FindingCard>
      )}
      {fusion?.status === FUSED && (
        <View style={[styles.fusion, { borderColor: palette.primary }]}>
          <FindingCard icon="git-merge-outline" title={t('闻诊融合（声音 + 气味）')}>
            <Text weight="700" tone="primaryDeep">
              {fusion.syndrome}
            </Text>
            <FindingTags>
              {[fusion.yinYang, fusion.xuShi].map((text) => !!text && <FindingTag key={text} text={text} />)}
            </FindingTags>
          </FindingCard>
        </View>
      )}
      {!!recommendations?.length && (
        <FindingCard icon="leaf-outline" title={t('调养建议')}>
          <FindingLines texts={recommendations} />
        </FindingCard>
      )}
      <Button kind="quiet" icon="refresh" label={t('再次测量')} onPress={onAgain} />
    </>
  );
}

function Outcome({ result }: { result: WenDiagnosisResult }) {
  const { t } = useSettings();
  const { dominantZangfu, syndrome, healthScore, confidence, healthLevel } = result;
  const cells = [
    [t('健康评分'), String(healthScore)],
    [t('辨证置信度'), `${wholePercent(confidence) ?? 0}%`],
    [t('状态评估'), t(healthLevel)],
  ];
  return (
    <View style={styles.hero}>
      <AccentFill />
      <Text size="detail" style={styles.soft}>
        {t('辨证主导脏腑')}
      </Text>
      <Text role="heading" size="figure" weight="700" style={styles.white}>
        {t(dominantZangfu)}
      </Text>
      <Text size="heading" weight="600" numberOfLines={2} style={[styles.white, styles.centred]}>
        {t(syndrome)}
      </Text>
      <View style={styles.cells}>
        {cells.map(([name, value]) => (
          <View key={name} style={styles.cell}>
            <Text size="title" weight="700" numberOfLines={1} style={styles.white}>
              {value}
            </Text>
            <Text size="note" style={[styles.soft, styles.centred]}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const LEAST_TONE = 0.04;

/** The tones against the strongest of them. */
function WuyinBars({ energyDistribution }: { energyDistribution: Readonly<Record<string, number>> }) {
  const { palette, t } = useSettings();
  const most = Math.max(1, ...Object.values(energyDistribution));
  return Object.entries(energyDistribution).map(([tone, energy]) => {
    const organ = entryIn(TONE_ORGANS, tone) ?? '';
    return (
      <Bar
        key={tone}
        name={`${t(tone)} · ${t(organ)}`}
        value={Math.max(LEAST_TONE, energy / most)}
        color={entryIn(ORGAN_COLORS, organ) ?? palette.primary}
        figure={`${Math.round(energy)}%`}
      />
    );
  });
}

const MOST_ORGANS = 5;
const LEAST_ORGAN = 0.02;

/** The organs that the findings speak for most. */
function ZangfuBars({ zangfuScores }: { zangfuScores: Readonly<Record<string, number>> }) {
  const { palette, t } = useSettings();
  return Object.entries(zangfuScores)
    .sort(([, one], [, other]) => other - one)
    .slice(0, MOST_ORGANS)
    .map(([organ, score]) => (
      <Bar
        key={organ}
        name={t(organ)}
        value={Math.max(LEAST_ORGAN, score)}
        color={entryIn(ORGAN_COLORS, organ) ?? palette.primary}
        figure={String(Math.round(score * 100))}
      />
    ));
}

const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 22,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    overflow: 'hidden',
  },
  white: { color: WHITE },
  soft: { color: hexToRgba(WHITE, 0.86) },
  centred: { textAlign: 'center' },
  cells: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 12 },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  fusion: { borderRadius: 21, borderWidth: 1.5 },
});
