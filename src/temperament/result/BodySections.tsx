import { StyleSheet, View } from 'react-native';

import { elementDetail, type ElementDetail } from '@/almanac/elementDetail';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { Bullets, Inset, ResultPanel } from './ResultPanel';
import { RiskDonut } from './RiskDonut';
import type { TemperamentResult } from './temperamentApi';

type SectionProps = { result: TemperamentResult };

export function TraitsSection({ result: { element, physicalTraits } }: SectionProps) {
  const { t, palette } = useSettings();
  const { physiology, psychology } = elementDetail(element);
  return (
    <ResultPanel icon="body-outline" title={t('特征分析')}>
      <SubTitle text={t('外貌形态')} />
      <View>
        {physicalTraits.map(({ label, value }, index) => (
          <View
            key={label}
            style={[styles.row, index > 0 && styles.ruled, { borderTopColor: palette.border }]}
          >
            <Text size="body" tone="sub" style={styles.label}>
              {label}
            </Text>
            <Text size="body" style={styles.grow}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      <SubTitle text={t('生理特征')} />
      <Bullets texts={physiology.map(t)} />
      <SubTitle text={t('心理性格')} />
      <Bullets texts={psychology.map(t)} />
    </ResultPanel>
  );
}

const SubTitle = ({ text }: { text: string }) => (
  <Text role="heading" weight="700" tone="primaryDeep">
    {text}
  </Text>
);

const RISK_PALETTE = [PAINT.straw, PAINT.sienna, PAINT.celadon, PAINT.mist, PAINT.mauve] as const;

export function RisksSection({ result: { element } }: SectionProps) {
  const { t } = useSettings();
  const risks = elementDetail(element).diseases.map((disease, index) => ({
    ...disease,
    color: RISK_PALETTE[index % RISK_PALETTE.length],
  }));
  return (
    <ResultPanel icon="medkit-outline" title={t('易患疾病')}>
      <Text size="detail" tone="sub">
        {t('环形图表示该体质的患病概率倾向，扇段越长越需提前防范')}
      </Text>
      <View style={styles.risks}>
        <View style={styles.donut}>
          <RiskDonut items={risks} size={132} />
          <View style={styles.middle}>
            <Text size="mark" tone="sub">
              {t('倾向')}
            </Text>
            <Text size="heading" weight="700">
              {tpl(t, '{el}型', { el: t(element) })}
            </Text>
          </View>
        </View>
        <View style={styles.shares}>
          {risks.map(({ name, pct, color }) => (
            <View key={name} style={styles.share}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text size="body" style={styles.grow}>
                {t(name)}
              </Text>
              <Text size="body" weight="700" style={{ color }}>{`${pct}%`}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.notes}>
        {risks.map(({ name, note }) => (
          <Text key={name} size="detail" tone="sub">
            {tpl(t, '· {name}：{text}', { name: t(name), text: t(note) })}
          </Text>
        ))}
      </View>
      <Text size="note" tone="sub">
        {t('* 概率为该体质人群的倾向性参考，不构成医学诊断；如有不适请及时就医。')}
      </Text>
    </ResultPanel>
  );
}

const LEVELS: Record<ElementDetail['seasons'][number]['level'], { background: string; color: string }> = {
  宜: { background: PAINT.dew, color: PAINT.pine },
  忌: { background: PAINT.shell, color: PAINT.wine },
  平: { background: hexToRgba(WHITE, 0.1), color: WHITE },
};

export function SeasonsSection({ result: { element } }: SectionProps) {
  const { t } = useSettings();
  const { seasonalRule, seasons, seasonalTip } = elementDetail(element);
  return (
    <ResultPanel icon="partly-sunny-outline" title={t('时令适应')}>
      <Text weight="600">{t(seasonalRule)}</Text>
      <View style={styles.seasons}>
        {seasons.map(({ key, level }) => {
          const { background, color } = LEVELS[level];
          return (
            <View key={key} style={[styles.season, { backgroundColor: background }]}>
              <Text size="body" weight="700" style={{ color }}>
                {t(key)}
              </Text>
              <Text size="note" style={{ color }}>
                {t(level)}
              </Text>
            </View>
          );
        })}
      </View>
      <View style={styles.notes}>
        {seasons.map(({ key, text }) => (
          <Text key={key} size="body" tone="sub">
            {tpl(t, '· {name}：{text}', { name: t(key), text: t(text) })}
          </Text>
        ))}
      </View>
      <Inset style={styles.tip}>
        <Icon name="leaf-outline" size={18} color={PAINT.dew} />
        <Text size="body" style={styles.grow}>
          {t(seasonalTip)}
        </Text>
      </Inset>
    </ResultPanel>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { width: 64 },
  risks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 18 },
  donut: { width: 132, height: 132 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  shares: { flexGrow: 1, flexShrink: 1, flexBasis: 96, gap: 8 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  notes: { gap: 6 },
  seasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  season: { flexGrow: 1, minWidth: 46, alignItems: 'center', borderRadius: 12, paddingVertical: 8 },
  tip: { flexDirection: 'row', gap: 10 },
});
