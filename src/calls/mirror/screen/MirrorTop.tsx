import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { IconButton } from '@/core/screen/IconButton';
import { glide } from '@/core/screen/motion/motion';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { LEGIBLE } from '../../look/night';
import type { CaptureKind, DiagnosticDomain } from '../observing';
import { STAGE_LABEL } from '../stages';
import { useVirozaCall } from '../virozaCall';

import { ComesIn } from './ComesIn';

const DOMAINS: readonly (readonly [DiagnosticDomain, string])[] = zh([
  ['observe', '望'],
  ['listen', '闻'],
  ['ask', '问'],
  ['pulse', '切'],
]);

const LOOKS: readonly (readonly [CaptureKind, string])[] = zh([
  ['face', '面'],
  ['tongue', '舌'],
  ['eye', '眼'],
  ['hand', '手'],
  ['posture', '态'],
]);

/** What the mirror does, and how far the examinations have come. */
export function MirrorTop({ onExit }: { onExit: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const title = useScreenTitle(t('气色'));
  const { stage, muted, textMode, diagnosticDomains, diagnosticCompleted } = useVirozaCall();
  const { text, color } = STAGE_LABEL[stage];
  return (
    <View style={styles.bar}>
      <ComesIn>
        <IconButton icon="close" label={t('退出')} onPress={onExit} />
      </ComesIn>
      <View style={styles.facts}>
        <Text {...title} size="heading" weight="700">
          {t('气色')}
        </Text>
        <View style={styles.row}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Announced size="detail" style={{ color }}>
            {t(muted && !textMode ? '已静音' : text)}
          </Announced>
        </View>
        <Progress title={t('四诊进度')} steps={DOMAINS} done={diagnosticDomains} />
        <Progress title={t('望诊')} steps={LOOKS} done={diagnosticCompleted} isSmall />
      </View>
      <ComesIn>
        <IconButton icon="videocam-outline" label={t('实时对话')} onPress={router.to('/viroza-realtime')} />
      </ComesIn>
    </View>
  );
}

type ProgressProps = {
  title: string;
  steps: readonly (readonly [string, string])[];
  done: readonly string[];
  isSmall?: boolean;
};

function Progress({ title, steps, done, isSmall }: ProgressProps) {
  const { t } = useSettings();
  return (
    <View style={[styles.row, styles.steps]}>
      <Text size="mark" tone="sub" style={LEGIBLE}>
        {title}
      </Text>
      {steps.map(([key, name]) => (
        <ProgressChip key={key} name={t(name)} isDone={done.includes(key)} isSmall={isSmall} />
      ))}
    </View>
  );
}

function ProgressChip({ name, isDone, isSmall }: { name: string; isDone: boolean; isSmall?: boolean }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => glide(scale, isDone ? 1.16 : 1, 420), [scale, isDone]);
  return (
    <Animated.View
      style={[styles.chip, isSmall && styles.small, isDone && styles.done, { transform: [{ scale }] }]}
      aria-label={isDone ? `✓ ${name}` : name}
    >
      <Text
        size={isSmall ? 'mark' : 'note'}
        tone="sub"
        weight={isDone ? '600' : undefined}
        style={isDone && styles.doneText}
      >
        {isDone ? `✓${name}` : name}
      </Text>
    </Animated.View>
  );
}

const GREEN = PAINT.meadow;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start' },
  facts: { flex: 1, alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Room for those that are done, which stand out.
  steps: { flexWrap: 'wrap', justifyContent: 'center', columnGap: 10 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  chip: {
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.18),
    backgroundColor: hexToRgba(PAINT.ink, 0.6),
  },
  small: { paddingHorizontal: 5, paddingVertical: 0 },
  done: { borderColor: GREEN, backgroundColor: PAINT.pine },
  doneText: { color: GREEN },
});
