import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { breathe, glide } from '@/core/screen/motion/motion';
import { PictureView } from '@/core/screen/PictureView';
import { GOLD_LINE } from '@/core/theme/tokens';
import { personaSlot, usePersonaSource } from '@/persona/personaSlots';

import { LISTENING } from './callColors';
import type { VoiceCall } from './voiceCall';

/** Width to height of every figure's picture, and where its face is. */
const SHAPE = 2 / 3;
const FACE_Y = 0.235;
/** The figure is higher than its frame: one sees it as across a table. */
const ZOOM = 1.5;

const RINGS = [
  { size: 0.44, opacity: 0.8, reach: 0.05 },
  { size: 0.56, opacity: 0.45, reach: 0.12 },
  { size: 0.7, opacity: 0.2, reach: 0.2 },
];

/** Whom the user talks to. The rings around the face widen with the voice that is heard. */
export function CallFigure({ call }: { call: VoiceCall }) {
  const { palette } = useSettings();
  const phase = useStore(call.state, (state) => state.phase);
  const level = useStore(call.state, (state) => state.level);
  const { data: persona } = useResource(personaSlot('home'));
  const source = usePersonaSource(persona?.key);
  const [frameHeight, setFrameHeight] = useState(0);
  const [breath] = useState(() => new Animated.Value(0));
  const [voice] = useState(() => new Animated.Value(0));
  const loudness = { recording: level, speaking: 0.6 }[phase as string] ?? 0;
  useEffect(() => breathe(breath), [breath]);
  useEffect(() => glide(voice, loudness, 180), [voice, loudness]);

  const color = { recording: LISTENING, processing: GOLD_LINE }[phase as string] ?? palette.primary;
  const height = Math.min(frameHeight * ZOOM, useWindowDimensions().width / SHAPE);
  const rest = breath.interpolate({ inputRange: [0, 1], outputRange: [0.98, 1.02] });
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setFrameHeight(nativeEvent.layout.height)}
      style={styles.frame}
    >
      {RINGS.map(({ size, opacity, reach }) => (
        <Animated.View
          key={size}
          style={[
            styles.ring,
            {
              width: height * size,
              top: height * (FACE_Y - size / 2),
              borderColor: color,
              boxShadow: `0 0 40px ${color}40, inset 0 0 40px ${color}26`,
              opacity,
              transform: [{ scale: Animated.add(rest, Animated.multiply(voice, reach)) }],
            },
          ]}
        />
      ))}
      <View style={styles.cut}>
        <PictureView source={source} contentFit="contain" style={{ width: height * SHAPE, height }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center' },
  ring: { position: 'absolute', aspectRatio: 1, borderRadius: 9999, borderWidth: 1.5 },
  // Cut off below alone: on a high screen the figure is wider than the page's column.
  cut: { ...StyleSheet.absoluteFill, left: -700, right: -700, alignItems: 'center', overflow: 'hidden' },
});
