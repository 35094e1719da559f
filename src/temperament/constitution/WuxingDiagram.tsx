/*
 * Draws the five elements on a circle, with lines for the two cycles that join them and a legend
 * below. The order of WUXING_NODES carries the meaning: PLACES turns each index into a point, and
 * linesOver joins every point to the one a fixed number of steps on. The geometry is worked out
 * from constants, so a render only adds the names, the sizes and the highlight.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Text as Label } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { widthOf } from '@/core/screen/text/widthOf';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

/**
 * Listed in the order in which each nourishes the next. One step on is therefore the nourishing
 * cycle and two steps on the restraining one; reordering the list would make both sets of lines
 * wrong.
 */
const WUXING_NODES = [
  { element: '木', color: PAINT.jade },
  { element: '火', color: PAINT.cinnabar },
  { element: '土', color: PAINT.gold },
  { element: '金', color: PAINT.clay },
  { element: '水', color: PAINT.onyx },
] as const;

/**
 * Centre of a square drawing 230 wide. With RADIUS 82 there are 33 left to the edge, enough for
 * the largest circle of 22 and half its stroke.
 */
const MIDDLE = 115;
const RADIUS = 82;

const PLACES = WUXING_NODES.map((_, index) => {
  // Five points lie 72 degrees apart, and -90 puts the first at the top. As y grows downwards in
  // SVG, the rest follow clockwise: index 0 lands at (115, 33), index 1 at about (193, 90).
  const angle = ((72 * index - 90) * Math.PI) / 180;
  return { x: MIDDLE + RADIUS * Math.cos(angle), y: MIDDLE + RADIUS * Math.sin(angle) };
});

/** From each element to the one so many steps on. */
const linesOver = (steps: number) =>
  PLACES.map(({ x, y }, index) => {
    // The remainder closes the ring: with two steps, index 4 (水) goes to 6 % 5 = 1 (火).
    const to = PLACES[(index + steps) % PLACES.length];
    return { key: index, x1: x, y1: y, x2: to.x, y2: to.y };
  });

/** How the elements nourish and restrain one another; the current one stands out. */
export function WuxingDiagram({ current }: { current: string }) {
  const { t } = useSettings();
  // Later shapes cover earlier ones, so the lines come first and the circles hide their ends.
  return (
    <View style={styles.diagram}>
      <Svg width={2 * MIDDLE} height={2 * MIDDLE} aria-hidden>
        {linesOver(2).map(({ key, ...line }) => (
          <Line key={key} {...line} stroke="rgba(200,80,70,0.28)" strokeWidth={1} strokeDasharray={[4, 4]} />
        ))}
        {linesOver(1).map(({ key, ...line }) => (
          <Line key={key} {...line} stroke="rgba(95,141,126,0.45)" strokeWidth={1.6} />
        ))}
        {WUXING_NODES.map(({ element, color }, index) => {
          // Compared before translation, so current must be the Chinese name; with any other value
          // no element stands out.
          const isCurrent = element === current;
          const { x, y } = PLACES[index];
          const radius = isCurrent ? 22 : 17;
          const name = t(element);
          // Long translated names are made smaller to stay inside the circle. For the current
          // element 1.55 * 22 = 34.1, so size 16 holds until widthOf(name) passes about 2.13; at 3
          // it falls to about 11.4. The label's y is its baseline, hence the shift down by 0.35 of
          // this size to centre it.
          const size = Math.min(isCurrent ? 16 : 13, (1.55 * radius) / widthOf(name));
          return (
            <G key={element} opacity={isCurrent ? 1 : 0.75}>
              <Circle
                cx={x}
                cy={y}
                r={radius}
                fill={color}
                stroke="#FFFFFF"
                strokeWidth={isCurrent ? 3 : 1.5}
              />
              <Label
                x={x}
                y={y + 0.35 * size}
                fill={WHITE}
                fontSize={size}
                fontWeight="700"
                textAnchor="middle"
              >
                {name}
              </Label>
            </G>
          );
        })}
      </Svg>
      <View style={styles.legend}>
        <Entry color={hexToRgba(PAINT.jade, 0.6)} text={t('相生：木→火→土→金→水→木')} />
        <Entry isDashed color={hexToRgba(PAINT.ember, 0.5)} text={t('相克：木→土→水→火→金→木')} />
      </View>
    </View>
  );
}

type EntryProps = { color: string; isDashed?: boolean; text: string };

/**
 * The sample line runs at y 1 in a drawing 2 high, so its full stroke of 2 fits without being cut.
 */
const Entry = ({ color, isDashed, text }: EntryProps) => (
  <View style={styles.entry}>
    <Svg width={18} height={2} aria-hidden>
      <Line
        x1={0}
        y1={1}
        x2={18}
        y2={1}
        stroke={color}
        strokeWidth={2}
        strokeDasharray={isDashed ? [4, 3] : undefined}
      />
    </Svg>
    <Text size="note" tone="sub">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  diagram: { alignItems: 'center', gap: 10 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
