import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { momentInWords } from '@/i18n/dayInWords';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { FindingCard } from '../findings/FindingCard';
import { PULSE_OVERVIEW } from './pulseApi';
import { PulseBadge } from './PulseBadge';
import { MEASURE_SECONDS } from './pulseMeasurement';
import { pulseIn, type PulseDiagnosisRecord } from './pulseRecord';

const CAPABILITIES: readonly { icon: IconName; text: string }[] = zh([
  { icon: 'pulse-outline', text: '位·数·形·势·律 五维脉象特征提取' },
  { icon: 'layers-outline', text: '二十八脉规则分类与置信度评估' },
  { icon: 'contrast-outline', text: '复合脉象辨证与脏腑定位' },
  { icon: 'clipboard-outline', text: '个体化调养建议与脉象健康评分' },
]);

type PulseIntroProps = { hasNoRing: boolean; isLinking: boolean; onStart: () => void };

/** What a pulse diagnosis is, what the last ones found, and the way to the next. */
export function PulseIntro({ hasNoRing, isLinking, onStart }: PulseIntroProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { latest, history = [] } = useResource(PULSE_OVERVIEW).data ?? {};
  return (
    <>
      <View style={styles.hero}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name="heart-half-outline" size={38} tone="primaryDeep" />
        </View>
        <Text role="heading" size="title" weight="700">
          {t('中医脉诊')}
        </Text>
        <Text size="body" weight="600" tone="primaryDeep" style={styles.centred}>
          {t('寸关尺三部九候 · 二十八脉辨识')}
        </Text>
        <Text size="detail" tone="sub" style={styles.centred}>
          {t('按戒指测到的心率和压力指数推算脉象，供参考，不能代替医生切脉')}
        </Text>
      </View>
      <View style={[styles.capabilities, { backgroundColor: palette.card, borderColor: palette.border }]}>
        {CAPABILITIES.map(({ icon, text }) => (
          <View key={text} style={styles.row}>
            <Icon name={icon} size={18} tone="primary" />
            <Text size="body" style={styles.fill}>
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
      {latest && <LatestPulse record={latest} />}
      <View style={styles.start}>
        {hasNoRing ? (
          <Button icon="add" label={t('去绑定智能设备')} onPress={router.to('/device-add')} />
        ) : (
          <Button
            icon="pulse-outline"
            busy={isLinking}
            label={isLinking ? t('正在连接戒指…') : t('开始测量')}
            onPress={onStart}
          />
        )}
        <Text size="note" tone="sub" style={styles.centred}>
          {hasNoRing
            ? t('脉诊由曜衡戒指采集，绑定戒指后才能开始')
            : tpl(t, '测量约 {sec} 秒，请保持手指稳定轻触传感器', { sec: MEASURE_SECONDS })}
        </Text>
      </View>
      {history.length > 0 && (
        <FindingCard icon="time-outline" title={t('测量记录')}>
          {history.map((record) => (
            <View key={record.id} style={styles.row}>
              <PulseBadge pulse={record.primaryPulse} size={40} />
              <View style={styles.fill}>
                <Text size="body" weight="600" numberOfLines={2}>
                  {`${pulseIn(t, record.primaryPulse)} · ${t(record.syndrome || '平和')}`}
                </Text>
                <Text size="note" tone="sub">
                  {fmtTime(record.measuredAt, t)}
                </Text>
              </View>
              <Text weight="700">{tpl(t, '{n}分', { n: record.healthScore })}</Text>
            </View>
          ))}
        </FindingCard>
      )}
    </>
  );
}

function LatestPulse({ record }: { record: PulseDiagnosisRecord }) {
  const { t } = useSettings();
  const { primaryPulse, conclusion, healthScore, healthLevel, measuredAt } = record;
  const time = (
    <Text size="note" tone="sub">
      {fmtTime(measuredAt, t)}
    </Text>
  );
  return (
    <FindingCard icon="heart-outline" title={t('最近一次脉诊')} extra={time}>
      <View style={styles.row}>
        <View style={styles.main}>
          <PulseBadge pulse={primaryPulse} size={54} />
          <Text size="mark" tone="sub">
            {t('主脉')}
          </Text>
        </View>
        <View style={[styles.fill, styles.words]}>
          <Text size="body" numberOfLines={2}>
            {conclusion}
          </Text>
          <Text size="detail" weight="600" tone="primaryDeep">
            {tpl(t, '评分 {score} · {level}', { score: healthScore, level: t(healthLevel) })}
          </Text>
        </View>
      </View>
    </FindingCard>
  );
}

/** The day and minute of a measurement. */
function fmtTime(text: string, t: (text: string) => string): string {
  const at = new Date(text);
  if (Number.isNaN(at.getTime())) return '';
  return momentInWords(t, at);
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 8, paddingTop: 10, paddingHorizontal: 12 },
  seal: {
    width: 88,
    height: 88,
    marginBottom: 6,
    borderRadius: 44,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  capabilities: { gap: 14, padding: 18, borderRadius: 20, borderWidth: 1 },
  start: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  main: { alignItems: 'center', gap: 4 },
  words: { gap: 4 },
  fill: { flex: 1 },
  centred: { textAlign: 'center' },
});
