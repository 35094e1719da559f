/*
 * Draws a centred card with an icon, a heading and some explaining lines, for cases where a step
 * cannot go on as usual. It has no buttons; callers place the way out beside it.
 */
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';

import { GlassCard } from '../look/GlassCard';

/**
 * `tone` must be a key of the palette, as it colours the icon.
 */
type StepNoticeProps = { icon: IconName; tone: keyof Palette; title: string; lines: readonly string[] };

/** Something stands in the way, or is missing, and what that means. */
export function StepNotice({ icon, tone, title, lines }: StepNoticeProps) {
  const { t } = useSettings();
  // Each line is its own React key, so the lines of one notice have to differ.
  return (
    <GlassCard style={styles.card}>
      <Icon name={icon} size={34} tone={tone} />
      <Text size="heading" weight="700" style={styles.centred}>
        {t(title)}
      </Text>
      {lines.map((line) => (
        <Text key={line} size="detail" tone="sub" style={styles.centred}>
          {t(line)}
        </Text>
      ))}
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', alignItems: 'center' },
  centred: { textAlign: 'center' },
});
