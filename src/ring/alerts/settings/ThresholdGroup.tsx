import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Group } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { ALERT_METRICS, type VitalAlertMetric } from '@/core/vitals/alertWords';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { tpl } from '@/i18n/tpl';
import { unitIn } from '@/i18n/units';
import { zh } from '@/i18n/zh';

import { type VitalAlertThresholds } from '../alertRules';
import { useVitalAlert } from '../vitalAlerts';

import { NumField } from './NumField';

type Bound = Exclude<keyof VitalAlertThresholds, 'enabled'>;

const LEVELS: readonly { label: string; low: Bound; high: Bound }[] = zh([
  { label: '提醒级', low: 'warnLow', high: 'warnHigh' },
  { label: '紧急级', low: 'criticalLow', high: 'criticalHigh' },
]);

/** From which reading on the user is warned. */
export function ThresholdGroup() {
  const { palette, t } = useSettings();
  return (
    <Group title={t('预警阈值')}>
      {ALERT_METRICS.map((metric) => (
        <View key={metric.key} style={[styles.block, { borderColor: palette.border }]}>
          <MetricThresholds metric={metric} />
        </View>
      ))}
      <Text size="note" tone="sub" style={styles.hint}>
        {t('仅对戒指真实采集的指标生效；血压、血糖等为服务端推算值，不参与预警')}
      </Text>
    </Group>
  );
}

function MetricThresholds({ metric: { key, label, unit } }: { metric: VitalAlertMetric }) {
  const { t, isLargeType, resolvedLanguage } = useSettings();
  const { config, updateMetric } = useVitalAlert();
  const bounds = config[key];
  const name = t(label);
  const units = useReadersUnits();

  const field = (level: string, bound: Bound, side: '低于' | '高于') => (
    <View style={styles.side}>
      <Text size="detail" tone="sub">
        {t(side)}
      </Text>
      <NumField
        label={`${name} ${t(level)} ${t(side)}`}
        value={bounds[bound] === null ? null : units.figure(bounds[bound], key)}
        placeholder="—"
        onCommit={(value) => updateMetric(key, { [bound]: value === null ? null : units.kept(value, key) })}
      />
    </View>
  );

  return (
    <>
      <View style={styles.head}>
        <Text weight="600" style={styles.grows}>
          {unit
            ? tpl(t, '{metric}（{unit}）', {
                metric: name,
                unit: units.unit(unitIn(unit, resolvedLanguage), key),
              })
            : name}
        </Text>
        <Switch
          label={name}
          value={bounds.enabled}
          onChange={(enabled) => void updateMetric(key, { enabled })}
        />
      </View>
      {bounds.enabled &&
        LEVELS.map(({ label: level, low, high }) => (
          <View key={level} style={styles.level}>
            <Text size="detail" weight="600" style={[styles.name, isLargeType && styles.wide]}>
              {t(level)}
            </Text>
            {field(level, low, '低于')}
            {field(level, high, '高于')}
          </View>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 14, paddingVertical: 12, gap: 10, borderBottomWidth: StyleSheet.hairlineWidth },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grows: { flex: 1 },
  level: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  name: { minWidth: 44, flexGrow: 1 },
  // Both bounds stand below it.
  wide: { width: '100%' },
  side: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hint: { padding: 14 },
});
