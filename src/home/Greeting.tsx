import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useResource } from '@/core/requests/useResource';
import { ms, rs, useResponsive } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';
import { GoldRings } from '@/persona/GoldRings';
import { AnimatedDigitalHuman } from '@/persona/PersonaButton';
import { personaSlot, usePersonaSource } from '@/persona/personaSlots';

import { GradientText } from './mindful/GradientText';

type GreetingProps = { context: ComponentProps<typeof GradientText>['mindfulCtx'] };

const LOW_SCREEN = 720;
/** The page's, on either side. */
const MARGIN = 16;
const FIGURE_W = 136;

/** Two lines for this moment, beside the user's figure in its rings of light. */
export function Greeting({ context }: GreetingProps) {
  const { contentW, height, scale } = useResponsive();
  // On a low screen the questions matter more than the figure's full height.
  const figure = height < LOW_SCREEN ? { width: rs(84, scale), height: rs(120, scale) } : undefined;
  const router = useSafeRouter();
  const { data: persona } = useResource(personaSlot('home'));
  const source = usePersonaSource(persona?.key);
  const isShown = persona?.visible ?? true;
  return (
    <View style={styles.greeting}>
      <View style={styles.words}>
        <GradientText
          fontSize={ms(TYPE.heading, scale)}
          maxWidth={Math.max(rs(118, scale), contentW - 2 * MARGIN - rs(FIGURE_W, scale) - 6)}
          mindfulCtx={context}
        />
      </View>
      <View style={[styles.figure, { width: rs(FIGURE_W, scale), height: figure?.height ?? rs(166, scale) }]}>
        <Rings scale={figure ? scale * 0.76 : scale} />
        {isShown && (
          <AnimatedDigitalHuman
            source={source}
            style={figure}
            onPress={router.to('/life-archive')}
            onLongPress={router.to('/home-persona')}
          />
        )}
      </View>
    </View>
  );
}

/** Each wider and fainter than the one before. */
const RINGS = [
  { r: 80, opacity: 0.95 },
  { r: 88, opacity: 0.7, isDotted: true },
  { r: 150, opacity: 0.45 },
  { r: 236, opacity: 0.28 },
  { r: 352, opacity: 0.16 },
] as const;
const REACH = 354;

function Rings({ scale }: { scale: number }) {
  const size = 2 * REACH * scale;
  return (
    <View style={[styles.rings, { width: size, height: size }]} aria-hidden>
      <Svg width={size} height={size} viewBox={`${-REACH} ${-REACH} ${2 * REACH} ${2 * REACH}`}>
        <GoldRings rings={RINGS} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, minWidth: 0, pointerEvents: 'none' },
  figure: { alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute', pointerEvents: 'none' },
});
