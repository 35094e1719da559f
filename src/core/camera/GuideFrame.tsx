import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';

import { WHITE } from '../theme/tokens';
import { GUIDE_DRAWINGS } from './guideDrawings';

export type Guide = keyof typeof GUIDE_DRAWINGS | 'corners';

/** Height to width of the frame around each. */
const TALL = { tongue: 1.3, face: 1.3, eyes: 1.3, palm: 1.74, corners: 1 } satisfies Record<Guide, number>;

/** Where to hold what is photographed, and how. */
export function GuideFrame({ guide }: { guide: Guide }) {
  const { width: window } = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const widest = window * (guide === 'corners' ? 0.72 : 0.66);
  const width = Math.min(widest, height / TALL[guide]);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.frame}
    >
      {height > 0 && (guide === 'corners' ? <Corners size={width} /> : <Pose guide={guide} width={width} />)}
    </View>
  );
}

/** Seen on light and dark pictures alike. */
const Line = ({ d, width }: { d: string; width: number }) => (
  <G fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Path d={d} stroke="#0C081D" strokeOpacity={0.3} strokeWidth={width * 2.4} />
    <Path d={d} stroke="#FFFFFF" strokeWidth={width} />
  </G>
);

function Corners({ size }: { size: number }) {
  const [near, far] = [3, size - 3];
  const corner = (x: number, y: number) => {
    const [inX, inY] = [x === near ? 1 : -1, y === near ? 1 : -1];
    return `M${x} ${y + 34 * inY}V${y + 12 * inY}Q${x} ${y} ${x + 12 * inX} ${y}H${x + 34 * inX}`;
  };
  return (
    <Svg width={size} height={size}>
      <Line d={corner(near, near) + corner(far, near) + corner(far, far) + corner(near, far)} width={3} />
    </Svg>
  );
}

const DASHED = {
  fill: 'none',
  stroke: WHITE,
  strokeWidth: 2.5,
  strokeDasharray: '8 7',
  strokeLinecap: 'round',
} as const;

function Pose({ guide, width }: { guide: keyof typeof GUIDE_DRAWINGS; width: number }) {
  const height = width * TALL[guide];
  const { lines, part, share } = GUIDE_DRAWINGS[guide];
  const [, , partWidth, partHeight] = part;
  const scale = (width * share) / partWidth;
  return (
    <View style={[styles.pose, { width, height }]}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        {guide === 'palm' ? (
          <Rect x={2} y={2} width={width - 4} height={height - 4} rx={24} {...DASHED} />
        ) : (
          <Ellipse cx={width / 2} cy={height / 2} rx={width / 2 - 2} ry={height / 2 - 2} {...DASHED} />
        )}
      </Svg>
      <Svg width={partWidth * scale} height={partHeight * scale} viewBox={part.join(' ')} opacity={0.6}>
        <Line d={lines} width={1.6 / scale} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  pose: { alignItems: 'center', justifyContent: 'center' },
});
