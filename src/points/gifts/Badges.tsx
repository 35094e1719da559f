import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';

import { POINTS_COLORS } from '../look/pointsColors';
import { SolidIcon } from '../look/SolidIcon';
import type { FubaoBadge } from '../pointsApi';

type BadgesProps = {
  badges: readonly FubaoBadge[];
  isBusy: (key: string) => boolean;
  onClaim: (badge: FubaoBadge) => void;
};

export function Badges({ badges, isBusy, onClaim }: BadgesProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.grid}>
      {badges.map((badge) => {
        const { key, icon, name, desc, claimed, unlocked, progress, target } = badge;
        const color = claimed ? POINTS_COLORS.gold : unlocked ? palette.primary : PAINT.moonstone;
        const status = claimed ? t('已点亮') : unlocked ? t('点击领取') : `${progress}/${target}`;
        return (
          <Touch
            key={key}
            // A badge that is lit, or not yet earned, is not dimmed like a button that fails.
            disabled={isBusy(key)}
            aria-disabled={!unlocked || claimed}
            onPress={() => {
              if (unlocked && !claimed) onClaim(badge);
            }}
            style={[
              styles.badge,
              { backgroundColor: palette.card, borderColor: claimed ? POINTS_COLORS.gold : palette.border },
            ]}
          >
            <View style={[styles.seal, { backgroundColor: `${color}20`, borderColor: `${color}66` }]}>
              <SolidIcon name={icon} size={24} color={color} />
            </View>
            <Text weight="600" numberOfLines={1} tone={unlocked ? 'text' : 'sub'}>
              {t(name)}
            </Text>
            <Text size="note" tone="sub" style={styles.centred}>
              {t(desc)}
            </Text>
            <Text size="note" weight="600" color={claimed ? POINTS_COLORS.goldInk : palette.primaryDeep}>
              {status}
            </Text>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  badge: {
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    gap: 5,
    padding: 14,
    borderRadius: 20,
    borderWidth: 1,
  },
  seal: {
    width: 58,
    height: 58,
    borderRadius: 29,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
});
