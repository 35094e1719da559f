import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text, useTypeSize } from '@/core/screen/Text';
import { TaijiRing } from '@/reckoning/look/TaijiRing';

import type { InnatePillar } from './innateChart';

const SIZE = 190;
/** The chips stand on the ring itself. */
const RADIUS = SIZE / 2;

/** The board of a birth: its pillars around yin and yang and the five elements. */
export function MingPan({ pillars = [], color }: { pillars?: readonly InnatePillar[]; color: string }) {
  const { t, palette } = useSettings();
  const typeSize = useTypeSize();
  const chip = { width: typeSize(58), height: typeSize(30) };
  return (
    <View
      role="img"
      aria-label={pillars.map(({ label, ganZhi }) => `${t(label)} ${t(ganZhi)}`).join(t('，')) || t('命盘')}
      style={{ paddingVertical: chip.height / 2 + 4, paddingHorizontal: chip.width / 2 }}
    >
      <TaijiRing size={SIZE} color={color} turnMs={12_000}>
        {pillars.map(({ label, ganZhi, colors }, index) => {
          const angle = (2 * Math.PI * index) / pillars.length;
          return (
            <View
              key={label}
              style={[
                styles.chip,
                chip,
                {
                  left: RADIUS + RADIUS * Math.sin(angle) - chip.width / 2,
                  top: RADIUS - RADIUS * Math.cos(angle) - chip.height / 2,
                  borderColor: colors[0],
                  backgroundColor: palette.card,
                },
              ]}
            >
              <Text
                size={t(ganZhi) === ganZhi ? 'reading' : 'mark'}
                weight="700"
                numberOfLines={1}
                style={t(ganZhi) === ganZhi && styles.name}
              >
                {t(ganZhi)}
              </Text>
            </View>
          );
        })}
      </TaijiRing>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    borderRadius: 24,
    borderWidth: 1.3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { letterSpacing: 2 },
});
