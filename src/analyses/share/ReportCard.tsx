import { StyleSheet, View } from 'react-native';

import { InfoRow } from '@/archive/look/cardParts';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useRoomForWords } from '@/core/screen/text/useRoomForWords';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { changeColor, dimensionColor } from '../modules/moduleColors';
import type { ArchiveModuleDetail } from '../modules/moduleRecords';
import { PointsRing } from '../PointsRing';
import { pointsUnit } from '../pointsUnit';
import { ColorBadge, RatingRow } from '../RatingRow';
import { adviceIn } from './moduleShareText';

const MOST_ROWS = 4;

export function ReportCard({ detail }: { detail: ArchiveModuleDetail }) {
  const { palette, t } = useSettings();
  const facts = useRoomForWords();
  const { dimension, title, score, rating, dayDelta, dataRows, constitutionImpact, tcmAnalysis } = detail;
  const color = dimensionColor(dimension);
  return (
    <View style={[styles.card, { backgroundColor: palette.card }]}>
      <View style={styles.head}>
        <ColorBadge color={color} text={tpl(t, '{name}维度', { name: t(dimension) })} />
        <Text role="heading" size="title" weight="700" style={styles.fill}>
          {title}
        </Text>
      </View>
      <View style={styles.score}>
        <PointsRing value={score} color={color} label={pointsUnit(t).trim()} />
        <View style={[styles.facts, facts]}>
          <RatingRow rating={rating} />
          <InfoRow label={t('较昨日')} value={dayDelta} color={changeColor(dayDelta)} />
        </View>
      </View>
      <Section title={t('核心数据')}>
        {dataRows.slice(0, MOST_ROWS).map(({ label, value }) => (
          <InfoRow key={label} label={label} value={value} />
        ))}
      </Section>
      <Section title={t('体质影响')}>
        <Text size="body">{constitutionImpact.lines[0]}</Text>
      </Section>
      <Section title={t('中医建议')}>
        <Text size="body">{adviceIn(detail) || t('暂无建议')}</Text>
      </Section>
      <View style={styles.source}>
        <Icon name="book-outline" size={14} tone="sub" />
        <Text size="note" tone="sub" style={styles.fill}>
          {labelled(t, t('典籍依据'), tcmAnalysis.classics)}
        </Text>
      </View>
      <View style={[styles.foot, { borderColor: palette.border }]}>
        <Text size="detail" weight="600" tone="primaryDeep">
          <Icon name="leaf" size={13} tone="primary" /> {t('澄岚 · 生命档案')}
        </Text>
        <Text size="mark" tone="sub">
          {t('* 本数据仅供参考，不构成医疗诊断 *')}
        </Text>
      </View>
    </View>
  );
}

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" size="detail" weight="700" tone="primaryDeep">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 18, padding: 20, borderRadius: 24, borderWidth: 1, borderColor: GOLD_LINE },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  score: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20 },
  facts: { gap: 12 },
  section: { gap: 8 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  foot: { alignItems: 'center', gap: 2, paddingTop: 14, borderTopWidth: StyleSheet.hairlineWidth },
});
