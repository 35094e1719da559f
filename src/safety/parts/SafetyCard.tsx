import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

import type { SafetyTone } from '../safetyColors';

type SafetyCardProps = {
  icon: IconName;
  title: string;
  tone?: SafetyTone;
  /** Stands at the end of the title's line. */
  badge?: ReactNode;
  children?: ReactNode;
};

export function SafetyCard({ icon, title, tone = 'primary', badge, children }: SafetyCardProps) {
  const { palette } = useSettings();
  const isCalm = tone === 'primary';
  return (
    <View
      style={[
        styles.card,
        {
          backgroundColor: palette.card,
          borderColor: isCalm ? palette.border : hexToRgba(palette[tone], 0.35),
        },
      ]}
    >
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: hexToRgba(palette[tone], 0.1) }]}>
          <Icon name={icon} size={19} tone={tone} />
        </View>
        <Text role="heading" size="heading" weight="700" tone={isCalm ? 'text' : tone} style={styles.title}>
          {title}
        </Text>
        {badge}
      </View>
      {children}
    </View>
  );
}

type StateBadgeProps = { tone: SafetyTone; icon?: IconName; text: string };

export function StateBadge({ tone, icon = 'ellipse', text }: StateBadgeProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.badge, { backgroundColor: hexToRgba(palette[tone], 0.1) }]}>
      <Icon name={icon} size={icon === 'ellipse' ? 7 : 13} tone={tone} />
      <Text size="note" weight="700" tone={tone}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 20 },
  // In large type a badge stands below the title.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  tile: { width: 36, height: 36, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 3,
    paddingHorizontal: 9,
    borderRadius: 12,
  },
});
