import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { CycleFact, Hint, cycleStyles as parts } from './cycleParts';
import { CycleRing, PHASE_COLORS } from './CycleRing';
import { PHASE_NAMES, type MenstrualPrediction } from './cycleRecords';

type CurrentCycleProps = {
  prediction: MenstrualPrediction | null;
  hasPeriods: boolean;
  busy: boolean;
  onStart: () => void;
};

/** Where she is in her cycle today. */
export function CurrentCycle({ prediction, hasPeriods, busy, onStart }: CurrentCycleProps) {
  const { t } = useSettings();
  const { daysUntilNext, nextStart, uncertainDays, estimated, lateNote } = prediction ?? {};
  const around = uncertainDays ? tpl(t, '（前后 {n} 天）', { n: uncertainDays }) : '';
  return (
    <Group title={t('当前周期')}>
      {hasPeriods ? (
        <View style={parts.content}>
          <View style={styles.head}>
            <CycleRing prediction={prediction} />
            <View style={styles.words}>
              <PhaseTag phase={prediction?.phase} />
              <View>
                <Text size="note" tone="sub">
                  {t('距下次经行')}
                </Text>
                <Text size="title" weight="600">
                  {typeof daysUntilNext === 'number' ? tpl(t, '{n} 天', { n: daysUntilNext }) : '--'}
                </Text>
              </View>
            </View>
          </View>
          <CycleFact label={t('下次预计')} value={nextStart ? nextStart + around : '--'} />
          {!!lateNote && <Hint text={lateNote} />}
          {estimated && <Hint text={t('当前预测基于平均周期推算，记录越多越准确')} />}
        </View>
      ) : (
        <View style={[parts.content, styles.empty]}>
          <Icon name="calendar-outline" size={34} tone="primary" />
          <Text weight="600" style={styles.centred}>
            {t('还没有记录，先记一次经期开始吧')}
          </Text>
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('记录经期起止后，自动推算周期、排卵与易孕窗口')}
          </Text>
          <Button label={t('今天来了')} busy={busy} onPress={onStart} />
        </View>
      )}
    </Group>
  );
}

function PhaseTag({ phase }: { phase?: string | null }) {
  const { palette, t } = useSettings();
  const color = palette[entryIn(PHASE_COLORS, phase) ?? 'primary'];
  return (
    <View style={[styles.tag, { borderColor: color, backgroundColor: hexToRgba(color, 0.1) }]}>
      <Text size="detail" weight="700" color={color}>
        {phase ? t(entryIn(PHASE_NAMES, phase) ?? phase) : t('暂无阶段')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  words: { flex: 1, gap: 14 },
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
  },
  empty: { alignItems: 'center', paddingVertical: 26 },
  centred: { textAlign: 'center' },
});
