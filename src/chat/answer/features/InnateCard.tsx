import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import type { InnateBirthChart } from '@/reckoning/innate/innateChart';

import { Band, DetailLink, EnergyPanel, FeaturePanel, Saying, VersePanel } from './cardParts';
import { factsOf } from './featureRecords';

const JADE = PAINT.jade;

export function InnateCard(chart: InnateBirthChart) {
  const { t, isDark } = useSettings();
  const { innateConstitution: innate, bazi, riZhu, innateFeatures, wisdom } = chart;
  const color = isDark ? PAINT.celadon : JADE;
  const { stem = '', wuxing = '', yinYang, wangShuai } = riZhu ?? {};
  const dayMaster = factsOf(stem + wuxing, yinYang, wangShuai);
  return (
    <>
      <Band
        colors={[JADE, PAINT.celadon]}
        icon="leaf"
        title={t('天生气质')}
        subtitle={t('先天体质解读 · 命理分析')}
      />
      <View style={styles.title}>
        <Text size="display" weight="700" style={{ color }}>
          {innate.code}
        </Text>
        <Text size="heading" weight="700">
          {innate.title}
        </Text>
        <Text size="detail" tone="sub">
          {innate.fullName}
        </Text>
        <Text size="body" style={styles.slanted}>
          {innate.oneLiner}
        </Text>
      </View>
      <VersePanel verse={innate} />
      {(bazi || dayMaster) && (
        <FeaturePanel title="八字信息" icon="calendar-outline">
          {[bazi?.dayAnalysis, bazi?.pattern].filter(Boolean).map((text) => (
            <Text key={text} size="body">
              {text}
            </Text>
          ))}
          {!!dayMaster && (
            <Text size="body" weight="600">
              {t('日主：') + dayMaster}
            </Text>
          )}
        </FeaturePanel>
      )}
      <EnergyPanel
        title="先天五行能量"
        energy={chart.innateWuxingEnergy ?? []}
        leading={chart.dominantWuxing}
      />
      {innateFeatures && (
        <FeaturePanel title="先天优势" icon="ribbon-outline">
          {innateFeatures.advantages?.map((advantage) => (
            <Text key={advantage} size="body">{`· ${advantage}`}</Text>
          ))}
        </FeaturePanel>
      )}
      {chart.comparison && <Comparison innate={innate} comparison={chart.comparison} color={color} />}
      {!!wisdom && <Saying text={wisdom} color={JADE} />}
      <DetailLink label="查看完整解读" route="/innate" />
    </>
  );
}

type ComparisonProps = {
  innate: InnateBirthChart['innateConstitution'];
  comparison: NonNullable<InnateBirthChart['comparison']>;
  color: string;
};

/** What the person was born as beside what they are now. */
function Comparison({ innate, comparison, color }: ComparisonProps) {
  const { t } = useSettings();
  const { currentConstitution: current, matchScore, matchLevel, interpretation } = comparison;
  return (
    <FeaturePanel title="先天 vs 当下" icon="git-compare-outline">
      <View style={styles.sides}>
        <Side label="先天" constitution={innate} />
        <Icon name="swap-horizontal" size={18} tone="dim" />
        <Side label="当下" constitution={current} />
      </View>
      <View style={styles.match}>
        <Text size="detail" tone="sub">
          {t('吻合度')}
        </Text>
        <Text size="title" weight="700" style={{ color }}>{`${matchScore ?? 0}%`}</Text>
        <Text size="detail">{matchLevel}</Text>
      </View>
      <Text size="body">{interpretation}</Text>
    </FeaturePanel>
  );
}

function Side({ label, constitution }: { label: string; constitution?: { name?: string; title?: string } }) {
  const { t } = useSettings();
  return (
    <View style={styles.side}>
      <Text size="note" tone="sub">
        {t(label)}
      </Text>
      <Text size="body" weight="600" style={styles.centred}>
        {factsOf(constitution?.name, constitution?.title)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center' },
  slanted: { fontStyle: 'italic', textAlign: 'center', marginTop: 4 },
  sides: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  side: { flex: 1, alignItems: 'center' },
  centred: { textAlign: 'center' },
  match: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 8 },
});
