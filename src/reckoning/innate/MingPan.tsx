import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { TaijiRing } from '@/reckoning/look/TaijiRing';

import type { InnatePillar } from './innateChart';

const SIZE = 190;
const CHIP = { width: 58, height: 30 };
/** The chips stand on the ring itself. */
const RADIUS = SIZE / 2;

/** The board of a birth: its pillars around yin and yang and the five elements. */
export function MingPan({ pillars = [], color }: { pillars?: readonly InnatePillar[]; color: string }) {
  const { t, palette } = useSettings();
  return (
    <View
      role="img"
      aria-label={pillars.map(({ label, ganZhi }) => `${t(label)} ${t(ganZhi)}`).join('，') || t('命盘')}
      style={styles.board}
    >
      <TaijiRing size={SIZE} color={color} turnMs={12_000}>
        {pillars.map(({ label, ganZhi, colors }, index) => {
          const angle = (2 * Math.PI * index) / pillars.length;
          return (
            <View
              key={label}
              style={[
                styles.chip,
                {
                  left: RADIUS + RADIUS * Math.sin(angle) - CHIP.width / 2,
                  top: RADIUS - RADIUS * Math.cos(angle) - CHIP.height / 2,
                  borderColor: colors[0],
                  backgroundColor: palette.card,
                },
              ]}
            >
              <Text size={15} weight="700" style={styles.name}>
                {ganZhi}
              </Text>
            </View>
          );
        })}
      </TaijiRing>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { paddingVertical: CHIP.height / 2 + 4, paddingHorizontal: CHIP.width / 2 },
  chip: {
    position: 'absolute',
    ...CHIP,
    borderRadius: 15,
    borderWidth: 1.3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { lineHeight: 21, letterSpacing: 2 },
});
