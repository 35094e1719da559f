import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Text } from '@/core/screen/Text';
import { UrgentNote } from '@/core/screen/UrgentNote';
import { unitSide } from '@/core/screen/text/readingOrder';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { inReadersFigures, momentInFull } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { GaugeBar } from '../report/GaugeBar';
import { MeasureCard } from './MeasureIntro';
import type { MeasureMetricConfig } from './measureMetrics';
import type { SingleVitalResult } from './singleReading';

const LEVEL_COLORS = new Map([
  ['normal', PAINT.spring],
  ['warning', PAINT.saffron],
  ['abnormal', PAINT.red],
]);

type MeasureResultProps = {
  config: MeasureMetricConfig;
  result: SingleVitalResult;
  isStarting: boolean;
  onAgain: () => void;
};

/** One value, what it means, and what does it good. */
export function MeasureResult({ config, result, isStarting, onAgain }: MeasureResultProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { item, measuredAt } = useReadersUnits().asRead(result, result.item.key);
  useAnnounced([t(item.name), `${t(item.value)} ${t(item.unit ?? '')}`, t(item.levelText)].join('\n'));
  const advice = (result.advice ?? []).filter((line) => line !== item.urgent);
  const time = momentInFull(measuredAt);
  const explanation = !!item.desc && (
    <MeasureCard title={t('指标解读')}>
      <Text size="body" tone="sub">
        {t(item.desc)}
      </Text>
    </MeasureCard>
  );
  const isWell = item.level === 'normal';
  return (
    <>
      {!!item.urgent && <UrgentNote text={t(item.urgent)} />}
      <View style={[styles.hero, { backgroundColor: hexToRgba(config.color, 0.14) }]}>
        <Text weight="600" color={config.color}>
          {t(item.name)}
        </Text>
        <View style={[styles.value, unitSide(t(item.unit ?? ''))]}>
          <Text size="figure" weight="700" color={config.color}>
            {inReadersFigures(t(item.value))}
          </Text>
          {!!item.unit && <Text color={config.color}>{t(item.unit)}</Text>}
        </View>
        <View style={styles.badge}>
          <View
            style={[styles.dot, { backgroundColor: LEVEL_COLORS.get(item.level ?? 'normal') ?? T.gold }]}
          />
          <Text size="detail" weight="600" style={styles.level}>
            {t(item.levelText)}
          </Text>
        </View>
        {!!item.ref && (
          <Text size="detail" tone="sub" style={styles.centred}>
            {t(item.ref)}
          </Text>
        )}
      </View>
      {item.gauge && (
        <View style={styles.gauge}>
          <GaugeBar gauge={item.gauge} />
          <View style={[styles.legend, LEFT_TO_RIGHT]}>
            {[t('偏低'), t('正常'), t('偏高')].map((word) => (
              <Text key={word} size="note" tone="sub">
                {word}
              </Text>
            ))}
          </View>
        </View>
      )}
      {isWell && explanation}
      {(advice.length > 0 || !item.urgent) && (
        <MeasureCard title={t('专属建议')}>
          {advice.map((line) => (
            <View key={line} style={styles.line}>
              <Icon name="leaf" size={16} color={config.color} />
              <Text size="body" tone="sub" style={styles.words}>
                {t(line)}
              </Text>
            </View>
          ))}
        </MeasureCard>
      )}
      {!isWell && explanation}
      <View style={styles.foot}>
        <Button
          kind="quiet"
          busy={isStarting}
          label={isStarting ? t('正在连接戒指…') : t('重新测量')}
          onPress={onAgain}
        />
        <Button label={t('完成')} onPress={() => router.back()} />
        <Text size="note" tone="sub" style={styles.centred}>
          {tpl(t, '测量时间 {time}', { time })}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 4, padding: 24, borderRadius: 26 },
  value: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    marginBottom: 6,
    borderRadius: 16,
    backgroundColor: WHITE,
  },
  level: { color: PAINT.aubergine },
  dot: { width: 8, height: 8, borderRadius: 4 },
  gauge: { gap: 2, paddingHorizontal: 4 },
  legend: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  foot: { gap: 12, marginTop: 'auto' },
  centred: { textAlign: 'center' },
});
