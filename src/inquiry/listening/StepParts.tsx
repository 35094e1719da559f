import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';

import type { WenDiagnosisResult } from './wenDiagnosisApi';

/** What a step is for. All texts are translated by these parts. */
export function StepHead({
  icon,
  title,
  texts,
}: {
  icon: IconName;
  title: string;
  texts: readonly string[];
}) {
  const { palette, t } = useSettings();
  return (
    <GlassCard>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={20} tone="primaryDeep" />
        </View>
        <Text role="heading" size="heading" weight="700" style={styles.fill}>
          {t(title)}
        </Text>
      </View>
      {texts.map((text, index) => (
        <Text key={text} size={index ? 'note' : 'body'} tone="sub">
          {t(text)}
        </Text>
      ))}
    </GlassCard>
  );
}

export function StepAnalysing({ text }: { text: string }) {
  const { palette, t } = useSettings();
  return (
    <GlassCard style={styles.state}>
      <ActivityIndicator size="large" color={palette.primary} />
      <Announced tone="sub" style={styles.centred}>
        {t(text)}
      </Announced>
    </GlassCard>
  );
}

type StepFailedProps = { text: string; skip: string; onRetry: () => void; onSkip: () => void };

export function StepFailed({ text, skip, onRetry, onSkip }: StepFailedProps) {
  const { t } = useSettings();
  return (
    <>
      <GlassCard style={styles.state}>
        <Icon name="alert-circle" size={40} tone="danger" />
        <Announced style={styles.centred}>{t(text)}</Announced>
      </GlassCard>
      <PrimaryBtn label="重试识别" onPress={onRetry} />
      <OutlineBtn label={skip} onPress={onSkip} />
    </>
  );
}

export function StepDone({ title }: { title: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.done}>
      <Icon name="checkmark-circle" size={24} tone="safe" />
      <Text role="heading" size="heading" weight="700" style={styles.fill}>
        {t(title)}
      </Text>
    </View>
  );
}

/** The organ that leads, the score under its name, and the pattern. */
export function StepOutcome({ result, scoreName }: { result: WenDiagnosisResult; scoreName: string }) {
  const { palette, t } = useSettings();
  const { dominantZangfu, healthScore, syndrome } = result;
  const tiles = [
    [t('主脏腑'), t(dominantZangfu || '未判定')],
    [t(scoreName), typeof healthScore === 'number' ? String(healthScore) : '—'],
  ];
  return (
    <>
      <View style={styles.tiles}>
        {tiles.map(([name, value]) => (
          <View key={name} style={[styles.outcome, { backgroundColor: palette.primaryLight }]}>
            <Text size="title" weight="700" style={styles.centred}>
              {value}
            </Text>
            <Text size="note" tone="sub" style={styles.centred}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      {!!syndrome && (
        <Text weight="600">
          {t('证型倾向：')}
          {t(syndrome)}
        </Text>
      )}
    </>
  );
}

const MOST_HEIGHT = 150;

/** All that the interview will know of it. */
export function CollectedLines({ lines }: { lines: readonly string[] }) {
  const { palette, t } = useSettings();
  if (!lines.length) return null;
  return (
    <ScrollView nestedScrollEnabled style={[styles.lines, { borderColor: palette.border }]}>
      <View style={styles.linesContent}>
        {lines.map((line, index) => (
          <Text key={index} size="detail" tone="sub">
            {`· ${t(line)}`}
          </Text>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 40, height: 40, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  state: { alignItems: 'center', gap: 16, paddingVertical: 36 },
  centred: { textAlign: 'center' },
  done: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tiles: { flexDirection: 'row', gap: 10 },
  outcome: { flex: 1, gap: 2, paddingVertical: 14, paddingHorizontal: 8, borderRadius: 16 },
  lines: { maxHeight: MOST_HEIGHT, borderWidth: 1, borderRadius: 14 },
  linesContent: { gap: 6, padding: 12 },
});
