import { StyleSheet, View } from 'react-native';

import { isCycleMetric } from '@/checkup/metricTrust';
import { MeasureFooter } from '@/core/chart/MeasureFooter';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { FootBar } from '@/core/screen/frame/FootBar';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';
import { ensureAutoCollect } from '@/ring/link/autoCollect';
import { getSavedRingAddress } from '@/ring/link/ringAddress';

import { isCalibratedMetric } from './corrections/CalibrationCard';
import { HISTORY_METRICS } from './history/measureHistory';
import { useRemembered } from '@/core/storage/useRemembered';

/** How a new value comes about. */
export function MetricFooter({ metric }: { metric: string }) {
  const router = useSafeRouter();
  if (metric === 'hrv') return <AutoMonitor />;
  // These follow from what is noted of each day: no ring measures them.
  if (isCycleMetric(metric)) {
    return <MeasureFooter label={zh('去记录')} onPress={router.to('/menstrual')} />;
  }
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
  const { t } = useSettings();
  const [flag, setFlag] = useRemembered('@life-archive/hrv-auto-monitor', ['0', '1']);
  const isOn = flag === '1';
  const change = async (next: boolean) => {
    setFlag(next ? '1' : '0');
    if (!next) return showAlert(t('已关闭'), t('戒指的自动测量不分指标：它仍会为心率和睡眠继续测。'));
    const { ok, reason } = await ensureAutoCollect(await getSavedRingAddress());
    if (ok || reason === 'already-ensured') return;
    setFlag('0');
    showAlert(t('没有开启成功'), t('请确认戒指已连接并佩戴好，再试一次'));
  };
  return (
    <FootBar>
      <View style={styles.words}>
        <Text weight="700">{t('心率变异性自动监测')}</Text>
        <Text size="note" tone="sub">
          {isOn ? t('已开启 · 后台周期采集心率变异性数据') : t('开启后无需手动测量，自动周期采集')}
        </Text>
      </View>
      <Switch label={t('心率变异性自动监测')} value={isOn} onChange={(next) => void change(next)} />
    </FootBar>
  );
}

const styles = StyleSheet.create({ words: { flex: 1, gap: 2 } });
