import { useState, type ComponentRef } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import Svg, { Circle, Polyline } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { SHORTEST_GESTURE, type Gesture } from './gesturePassword';

const SIZE = 264;
const STEP = SIZE / 3;
const NEAR = 32;
const DRAG_FROM = 6;
const DOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

const centreOf = (dot: number) => ({
  x: (dot % 3) * STEP + STEP / 2,
  y: Math.floor(dot / 3) * STEP + STEP / 2,
});

const dotAt = (x: number, y: number) =>
  DOTS.find((dot) => Math.hypot(centreOf(dot).x - x, centreOf(dot).y - y) < NEAR);

type GesturePadProps = { label: string; onDrawn: (gesture: Gesture) => void };

/** Nine dots for a figure in one line. Who cannot draw presses them one by one and ends on the last one again. */
export function GesturePad({ label, onDrawn }: GesturePadProps) {
  const { palette, t } = useSettings();
  const [gesture, setGesture] = useState<Gesture>([]);
  const [finger, setFinger] = useState<{ x: number; y: number }>();

  const meet = (dot: number | undefined) => {
    if (dot !== undefined && !gesture.includes(dot)) setGesture([...gesture, dot]);
  };
  const end = () => {
    setGesture([]);
    setFinger(undefined);
    if (gesture.length) onDrawn(gesture);
  };
  const press = (dot: number) => {
    if (dot === gesture.at(-1) && gesture.length >= SHORTEST_GESTURE) end();
    else meet(dot);
  };

  const [pad, setPad] = useState<ComponentRef<typeof View> | null>(null);
  const [corner, setCorner] = useState({ x: 0, y: 0 });
  const findCorner = () => pad?.measureInWindow((x, y) => setCorner({ x, y }));

  const drawing = PanResponder.create({
    // The sheet under it may have moved since it was laid out.
    onStartShouldSetPanResponderCapture: () => {
      findCorner();
      return false;
    },
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > DRAG_FROM,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: ({ nativeEvent: { pageX, pageY } }) => {
      const at = { x: pageX - corner.x, y: pageY - corner.y };
      setFinger(at);
      meet(dotAt(at.x, at.y));
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: () => {
      setGesture([]);
      setFinger(undefined);
    },
  });

  const line = [...gesture.map(centreOf), ...(finger && gesture.length ? [finger] : [])];
  return (
    <View ref={setPad} aria-label={label} style={[styles.pad, LEFT_TO_RIGHT]} {...drawing.panHandlers}>
      <Svg width={SIZE} height={SIZE} style={styles.drawing}>
        <Polyline
          points={line.map(({ x, y }) => `${x},${y}`).join(' ')}
          fill="none"
          stroke={palette.primary}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={0.7}
        />
        {DOTS.map((dot) => {
          const { x, y } = centreOf(dot);
          const isMet = gesture.includes(dot);
          return (
            <Circle
              key={dot}
              cx={x}
              cy={y}
              r={isMet ? 11 : 8}
              fill={isMet ? palette.primary : palette.primaryLight}
              stroke={GOLD_LINE}
              strokeWidth={1}
            />
          );
        })}
      </Svg>
      {DOTS.map((dot) => (
        <Touch
          key={dot}
          aria-label={tpl(t, '第 {n} 点', { n: dot + 1 })}
          aria-pressed={gesture.includes(dot)}
          onPress={() => press(dot)}
          style={styles.dot}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { width: SIZE, height: SIZE, flexDirection: 'row', flexWrap: 'wrap', userSelect: 'none' },
  drawing: { position: 'absolute', pointerEvents: 'none' },
  dot: { width: STEP, height: STEP },
});
