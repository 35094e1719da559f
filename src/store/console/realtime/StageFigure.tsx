import { StyleSheet, View, type DimensionValue } from 'react-native';

import { PictureView } from '@/core/screen/PictureView';
import { PAINT } from '@/core/theme/paints';
import { SPIRIT_IMAGE } from '@/persona/personaSlots';

import type { BreathPoses } from '../frame/breath';
import { Breathing } from '../frame/Breathing';
import type { RealtimeStage } from './conversationView';

const VIOLET = PAINT.amethyst;

/** Whose turn it is, to be seen from afar. */
const LIGHT: Record<RealtimeStage, { color: string; halfMs: number }> = {
  connecting: { color: VIOLET, halfMs: 2400 },
  listening: { color: VIOLET, halfMs: 1200 },
  thinking: { color: PAINT.lemon, halfMs: 1600 },
  speaking: { color: PAINT.meadow, halfMs: 600 },
  closed: { color: VIOLET, halfMs: 2400 },
};

const CALM: BreathPoses = { from: {}, to: { scale: 1.008 }, halfMs: 2400 };
const SPEAKING: BreathPoses = { from: {}, to: { scale: 1.02 }, halfMs: 1200 };

/** The picture stands below some room for the rings. */
const SCENE = { width: 720, height: 1220, picture: 1080 };
/** They lie around the moon behind her head. */
const MOON = { x: 360, y: 371 };
const RINGS = [490, 620, 740];

const percent = (part: number, whole: number): DimensionValue => `${(100 * part) / whole}%`;

/** The app's spirit behind the glass, in rings of light that follow the conversation. */
export function StageFigure({ stage }: { stage: RealtimeStage }) {
  const { color, halfMs } = LIGHT[stage];
  return (
    <View aria-hidden style={styles.stage}>
      <View style={styles.figure}>
        {RINGS.map((width, index) => {
          const breath: BreathPoses = {
            from: { opacity: 0.3, scale: 0.98 },
            to: { opacity: 1 - index * 0.2, scale: 1.03 },
            // The outer rings come later, like sound.
            halfMs: halfMs * (1 + index * 0.2),
          };
          const place = {
            left: percent(MOON.x - width / 2, SCENE.width),
            top: percent(MOON.y - width / 2, SCENE.height),
            width: percent(width, SCENE.width),
          };
          const glow = { borderColor: color, boxShadow: `0 0 56px ${color}80, inset 0 0 56px ${color}40` };
          return <Breathing key={`${stage}${width}`} breath={breath} style={[styles.ring, place, glow]} />;
        })}
        <Breathing breath={stage === 'speaking' ? SPEAKING : CALM} style={styles.picture}>
          <PictureView source={SPIRIT_IMAGE} contentFit="contain" style={StyleSheet.absoluteFill} />
        </Breathing>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  figure: { flexShrink: 1, height: '100%', maxWidth: '100%', aspectRatio: SCENE.width / SCENE.height },
  picture: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: percent(SCENE.picture, SCENE.height),
  },
  ring: { position: 'absolute', aspectRatio: 1, borderRadius: 9999, borderWidth: 2 },
});
