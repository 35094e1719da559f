import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { PictureView } from '@/core/screen/PictureView';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { GoldRings } from '@/persona/GoldRings';
import { personaSlot, usePersonaSource } from '@/persona/personaSlots';

const PROPORTION = 0.667;
/** How much of the figure is seen above the card that follows it. */
const SEEN_HEIGHT = 170;

/** The figure that the user chose for this page, standing behind their card. */
export function PersonaFigure({ onPress }: { onPress: () => void }) {
  const { t } = useSettings();
  const { contentW } = useResponsive();
  const { data: persona } = useResource(personaSlot('profile'));
  const source = usePersonaSource(persona?.key);
  if (persona?.visible === false) return null;

  const width = Math.min(0.46 * contentW, 176);
  const height = width / PROPORTION;
  return (
    <View style={[styles.stage, { marginBottom: SEEN_HEIGHT - height }]}>
      <Halo />
      <Touch aria-label={t('数字人')} onPress={onPress} style={{ width, height }}>
        <PictureView source={source} contentFit="contain" style={styles.figure} />
      </Touch>
    </View>
  );
}

const RINGS = [
  { r: 92, opacity: 0.9 },
  { r: 101, opacity: 0.65, isDotted: true },
  { r: 160, opacity: 0.4 },
  { r: 236, opacity: 0.25 },
] as const;

/** Light behind the head, in thin rings that fade into the page. */
function Halo() {
  const { palette, isDark } = useSettings();
  return (
    <View style={styles.halo} aria-hidden>
      <Svg width={480} height={480} viewBox="-240 -240 480 480">
        <Defs>
          <RadialGradient id="profile-light">
            <Stop
              offset="0"
              stopColor={isDark ? palette.primary : '#FFFFFF'}
              stopOpacity={isDark ? 0.5 : 1}
            />
            <Stop offset="0.4" stopColor={palette.primary} stopOpacity={0.16} />
            <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle r={230} fill="url(#profile-light)" />
        <GoldRings rings={RINGS} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  // The figure rises into the row of the title.
  stage: { alignItems: 'center', marginTop: -50, pointerEvents: 'box-none' },
  halo: { position: 'absolute', top: -150, pointerEvents: 'none' },
  figure: { flex: 1 },
});
