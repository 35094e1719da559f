import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';

import { PAINT } from '@/core/theme/paints';
import { WarmLight } from '@/store/kit/WarmLight';

import type { BreathPoses } from './breath';
import { Breathing } from './Breathing';
import { Physician, SCENE } from './Physician';

const CALM: BreathPoses = { from: {}, to: { scale: 1.008 }, halfMs: 1800 };
const SPEAKING: BreathPoses = { from: {}, to: { scale: 1.02 }, halfMs: 1800 };
const GLOW: BreathPoses = { from: { opacity: 0.55 }, to: {}, halfMs: 3600 };
const WAVES = [0, 120, 240, 360, 480].map((delay): BreathPoses => ({
  from: { scaleY: 0.25 },
  to: {},
  halfMs: 380 + delay,
}));

type HumanProps = { isSpeaking?: boolean; isListening?: boolean };

/** The figure behind the mirror, breathing. */
export function Human({ isSpeaking = false, isListening = false }: HumanProps) {
  return (
    <View aria-hidden style={styles.fill}>
      <Breathing breath={GLOW} style={StyleSheet.absoluteFill}>
        <Halo />
      </Breathing>
      <Breathing breath={isSpeaking ? SPEAKING : CALM} style={StyleSheet.absoluteFill}>
        <Physician />
        <Breathing breath={GLOW} style={StyleSheet.absoluteFill}>
          <Pearl />
        </Breathing>
      </Breathing>
      {(isSpeaking || isListening) && (
        <View style={styles.waves}>
          {WAVES.map((wave) => (
            <Breathing key={wave.halfMs} breath={wave} style={styles.wave} />
          ))}
        </View>
      )}
    </View>
  );
}

/** Light around the figure, and what of it falls on the ground. */
function Halo() {
  return (
    <Svg width="100%" height="100%" viewBox={SCENE}>
      <Defs>
        <RadialGradient id="halo">
          <Stop offset={0} stopColor="#FFE9B0" stopOpacity={0.36} />
          <Stop offset={0.45} stopColor="#9C86FF" stopOpacity={0.2} />
          <Stop offset={1} stopColor="#9C86FF" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={300} cy={308} r={380} fill="url(#halo)" />
      <Ellipse cx={300} cy={856} rx={330} ry={44} fill="url(#halo)" />
      {[190, 262, 340].map((reach, index) => (
        <Ellipse
          key={reach}
          cx={300}
          cy={862}
          rx={reach}
          ry={reach * 0.1}
          fill="none"
          stroke="#CDBBFF"
          strokeOpacity={0.3 - index * 0.09}
        />
      ))}
    </Svg>
  );
}

/** The light in her hands. */
function Pearl() {
  return (
    <Svg width="100%" height="100%" viewBox={SCENE}>
      <Defs>
        <WarmLight id="pearl" />
      </Defs>
      <Circle cx={300} cy={424} r={50} fill="url(#pearl)" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waves: { position: 'absolute', bottom: 16, alignSelf: 'center', flexDirection: 'row', gap: 5 },
  wave: { width: 4, height: 22, borderRadius: 2, backgroundColor: PAINT.hyacinth },
});
