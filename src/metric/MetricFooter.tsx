import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MeasureFooter } from '@/core/chart/MeasureFooter';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';
import { ensureAutoCollect } from '@/ring/link/autoCollect';
import { getSavedRingAddress } from '@/ring/link/ringAddress';

import { isCalibratedMetric } from './corrections/CalibrationCard';
import { HISTORY_METRICS } from './history/measureHistory';
import { useRemembered } from './useRemembered';

/** How a new value comes about. */
export function MetricFooter({ metric }: { metric: string }) {
  const router = useSafeRouter();
  if (metric === 'hrv') return <AutoMonitor />;
  const measure = () => {
    if (metric === 'maixiang') router.push('/pulse-diagnosis');
    else if (HISTORY_METRICS.includes(metric)) router.push('/vital-measure', { metric });
    else router.push('/vital-checkup');
  };
  return (
    <MeasureFooter label={isCalibratedMetric(metric) ? zh('录入读数') : zh('开始测量')} onPress={measure} />
  );
}

/** The ring measures heart rate variability by itself, once it is told to. */
function AutoMonitor() {
  const { t, palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  const [flag, setFlag] = useRemembered('@life-archive/hrv-auto-monitor', ['0', '1']);
  const isOn = flag === '1';
  const change = async (next: boolean) => {
    setFlag(next ? '1' : '0');
    if (!next) return;
    const { ok, reason } = await ensureAutoCollect(await getSavedRingAddress());
    if (ok || reason === 'already-ensured') return;
    setFlag('0');
    showAlert(t('没有开启成功'), t('请确认戒指已连接并佩戴好，再试一次'));
  };
  return (
    <View
      style={[
        styles.panel,
        { backgroundColor: palette.card, borderColor: palette.border, marginBottom: Math.max(bottom, 8) + 8 },
      ]}
    >
      <View style={styles.words}>
        <Text weight="700">{t('心率变异性自动监测')}</Text>
        <Text size={12} tone="sub">
          {isOn ? t('已开启 · 后台周期采集心率变异性数据') : t('开启后无需手动测量，自动周期采集')}
        </Text>
      </View>
      <Switch label={t('心率变异性自动监测')} value={isOn} onChange={(next) => void change(next)} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '92%',
    maxWidth: CONTENT_MAX_W - 32,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
    borderWidth: 1,
  },
  words: { flex: 1, gap: 2 },
});
