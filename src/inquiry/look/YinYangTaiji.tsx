import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Turning } from '@/core/screen/motion/Turning';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';

const LIGHT = PAINT.lilacWhite;
const DARK = PAINT.dusk;

type YinYangTaijiProps = {
  size?: number;
  /** The time of one turn. */
  durationMs?: number;
  glow?: boolean;
};

/** Yin and yang, turning for as long as they are shown. */
export function YinYangTaiji({ size = 104, durationMs = 16_000, glow = true }: YinYangTaijiProps) {
  const { palette } = useSettings();
  const halo = size * 1.34;
  const glowPlace = { width: halo, height: halo, borderRadius: halo / 2, margin: (size - halo) / 2 };
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {glow && <View style={[styles.glow, glowPlace, { backgroundColor: palette.primary }]} />}
      <Turning durationMs={durationMs}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Circle cx={50} cy={50} r={48} fill={LIGHT} />
          <Path d="M50 2A48 48 0 0 0 50 98Z" fill={DARK} />
          <Circle cx={50} cy={26} r={24} fill={LIGHT} />
          <Circle cx={50} cy={74} r={24} fill={DARK} />
          <Circle cx={50} cy={26} r={6.5} fill={DARK} />
          <Circle cx={50} cy={74} r={6.5} fill={LIGHT} />
          <Circle cx={50} cy={50} r={47} fill="none" stroke={palette.primary} strokeWidth={2} />
        </Svg>
      </Turning>
    </View>
  );
}

const ELEMENT_DOTS = [PAINT.jade, PAINT.cinnabar, PAINT.gold, PAINT.pearl, PAINT.steel];
const ORBIT = 62;
const DOT = 8;
const RING = 2 * (ORBIT + DOT);

/** Something is on its way, and what it is. */
export function TaijiLoader({ subtitle }: { subtitle: string }) {
  return (
    <View style={styles.loader}>
      <View style={styles.ring}>
        <YinYangTaiji />
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <Turning durationMs={6000}>
            <Svg width={RING} height={RING} viewBox={`${-RING / 2} ${-RING / 2} ${RING} ${RING}`}>
              {ELEMENT_DOTS.map((color, index) => (
                <Circle
                  key={color}
                  cy={-ORBIT}
                  r={DOT / 2}
                  fill={color}
                  transform={`rotate(${(360 / ELEMENT_DOTS.length) * index})`}
                />
              ))}
            </Svg>
          </Turning>
        </View>
      </View>
      <Text tone="sub" style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  glow: { position: 'absolute', opacity: 0.09 },
  loader: { alignItems: 'center', gap: 18 },
  ring: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
  subtitle: { textAlign: 'center' },
});
