import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import { FULL_WIDTH } from '../answer/fullWidth';
import type { InquiryReportSummary, ScoredNote } from '../conversation/chatMessage';

const RISK_COLORS: Record<string, string | undefined> = { 高: PAINT.melon, 中: PAINT.candle };
const NO_RISK = PAINT.seafoam;
const MOST_SUGGESTIONS = 2;

type InquiryReportCardProps = { report: InquiryReportSummary; reportId?: string };

/** What came out of an inquiry; a press opens all of it. */
export function InquiryReportCard({ report, reportId }: InquiryReportCardProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { jing, qi, shen, suggestions, constitution } = report;
  const syndromes = [t(report.syndromeMain), report.syndromeMinor && `${t('兼')}${t(report.syndromeMinor)}`];
  const constitutionName = constitution?.title || constitution?.name;
  return (
    <Touch
      role="link"
      disabled={!reportId}
      onPress={router.to('/ai-inquiry', { reportId })}
      style={[styles.card, FULL_WIDTH]}
    >
      <View style={styles.head}>
        <LinearGradient
          colors={[PAINT.violet, PAINT.amethyst]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.words}>
          <Text size="heading" weight="700" style={styles.light}>
            {t('生命状态分析报告')}
          </Text>
          <Text size="detail" style={styles.light}>
            {`${t(report.level)} · `}
            <Text
              size="detail"
              weight="600"
              style={{ color: entryIn(RISK_COLORS, report.riskLevel) ?? NO_RISK }}
            >
              {`${t('风险')} ${t(report.riskLevel)}`}
            </Text>
          </Text>
        </View>
        <View style={styles.index}>
          <Text size="display" weight="700" style={styles.light}>
            {report.lifeIndex}
          </Text>
          <Text size="mark" style={styles.light}>
            {t('生命指数')}
          </Text>
        </View>
      </View>

      <View>
        <Text size="note" tone="sub">
          {t('辨证结论')}
        </Text>
        <Text size="heading" weight="700">
          {syndromes.filter(Boolean).join(' · ')}
        </Text>
      </View>
      <View style={styles.columns}>
        <Score name="精" {...jing} />
        <Score name="气" {...qi} />
        <Score name="神" {...shen} />
      </View>
      {suggestions.slice(0, MOST_SUGGESTIONS).map((suggestion) => (
        <View key={suggestion} style={styles.suggestion}>
          <Icon name="leaf-outline" size={15} tone="safe" />
          <Text size="body" numberOfLines={2} style={styles.words}>
            {suggestion}
          </Text>
        </View>
      ))}
      {!!constitutionName && (
        <Text size="body" tone="sub">
          {t('主导体质：') + t(constitutionName)}
        </Text>
      )}
      {!!reportId && (
        <View style={[styles.foot, { borderColor: palette.border }]}>
          <Text size="body" weight="600" tone="primaryDeep">
            {t('查看完整报告')}
          </Text>
          <Icon name="chevron-forward" size={15} tone="primaryDeep" />
        </View>
      )}
    </Touch>
  );
}

function Score({ name, score, note }: ScoredNote & { name: string }) {
  const { palette, t } = useSettings();
  return (
    <View style={[styles.column, { backgroundColor: palette.primaryLight }]}>
      <Text size="note" tone="sub">
        {t(name)}
      </Text>
      <Text size="title" weight="700" tone="primaryDeep">
        {Math.max(score, 0)}
      </Text>
      <Text size="mark" tone="sub" numberOfLines={2} style={styles.centred}>
        {/* There is room for how it stands; what helps is in the full report. */}
        {note.split('。')[0]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 18,
    overflow: 'hidden',
  },
  words: { flex: 1 },
  light: { color: WHITE },
  index: { alignItems: 'center' },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, alignItems: 'center', padding: 10, borderRadius: 14 },
  centred: { textAlign: 'center' },
  suggestion: { flexDirection: 'row', gap: 8 },
  foot: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
