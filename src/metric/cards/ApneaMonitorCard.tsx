import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';

import type { ApneaSummary } from '../metricCard';
import { MetricFigures } from './MetricFigures';
import { MetricPanel } from './MetricPanel';

const APNEA_LEVEL_COLORS: Readonly<Record<string, string | undefined>> = {
  normal: PAINT.lime,
  mild: PAINT.sun,
  moderate: PAINT.tangerine,
  severe: PAINT.vermilion,
};

export function ApneaMonitorCard({ apnea }: { apnea: ApneaSummary }) {
  const { t } = useSettings();
  const color = APNEA_LEVEL_COLORS[apnea.level] ?? T.gold;
  return (
    <MetricPanel icon="bed" title={t('睡眠呼吸暂停监测')}>
      <View style={styles.head}>
        <View style={styles.index}>
          <Text size="display" weight="700">
            {apnea.ahi}
          </Text>
          <Text size="note" tone="sub">
            {t('AHI 次/小时')}
          </Text>
        </View>
        <View style={[styles.tag, { backgroundColor: `${color}22` }]}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text size="detail" weight="600" color={color}>
            {t(apnea.levelText)}
          </Text>
        </View>
      </View>
      <MetricFigures
        figures={[
          { caption: t('呼吸事件(次)'), value: apnea.events },
          { caption: t('最长暂停(秒)'), value: apnea.longestSec },
          { caption: t('夜间最低血氧'), value: `${apnea.minSpo2}%` },
        ]}
      />
      <Text size="body">{t(apnea.analysis)}</Text>
      <Text size="note" tone="sub">
        {`${t('监测时段')} ${apnea.monitorSpan}`}
      </Text>
    </MetricPanel>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  index: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
