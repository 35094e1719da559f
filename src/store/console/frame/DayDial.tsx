import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop, Text } from 'react-native-svg';

import { shichen } from '@/almanac/doubleHours';
import { BRANCHES } from '@/almanac/pillars';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WarmLight } from '@/store/kit/WarmLight';

import { SCENE } from './Physician';

const RADIUS = 308;

/** Where an hour stands on the dial: midnight below, noon above. */
function placeOf(hour: number, radius = RADIUS) {
  const angle = Math.PI / 2 + (hour / 24) * 2 * Math.PI;
  return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
}

/** A mark each quarter of an hour, longer where a double-hour begins. */
const TICKS = Array.from({ length: 96 }, (_, index) => {
  const hour = index / 4;
  const [from, to] = [placeOf(hour, RADIUS + 16), placeOf(hour, RADIUS + (hour % 2 === 1 ? 28 : 21))];
  return `M${from.x.toFixed(1)} ${from.y.toFixed(1)}L${to.x.toFixed(1)} ${to.y.toFixed(1)}`;
}).join('');

/** The day as a ring of twelve double-hours around the figure, with the sun where the time stands. */
export function DayDial({ now }: { now: Date }) {
  const hour = now.getHours() + now.getMinutes() / 60;
  const sun = placeOf(hour);
  const { branch } = shichen(now);
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox={SCENE}>
        <Defs>
          <LinearGradient id="passed" gradientUnits="userSpaceOnUse" x1={0} y1={RADIUS} x2={0} y2={-RADIUS}>
            <Stop offset={0.1} stopColor="#E8C877" stopOpacity={0} />
            <Stop offset={1} stopColor="#FFE9B8" />
          </LinearGradient>
          <WarmLight id="sun" />
        </Defs>
        <G transform="translate(300 308)">
          <Path d={TICKS} stroke="rgba(232,200,119,0.34)" strokeWidth={1.2} />
          <Circle r={RADIUS} fill="none" stroke="rgba(255,226,160,0.26)" strokeWidth={1.2} />
          <Path
            d={`M0 ${RADIUS}A${RADIUS} ${RADIUS} 0 ${hour > 12 ? 1 : 0} 1 ${sun.x} ${sun.y}`}
            fill="none"
            stroke="url(#passed)"
            strokeWidth={2.6}
            strokeLinecap="round"
          />
          <Circle cx={sun.x} cy={sun.y} r={32} fill="url(#sun)" />
          {BRANCHES.map((name, index) => {
            const place = placeOf(index * 2, RADIUS + 48);
            const isNow = name === branch;
            return (
              <Text
                key={name}
                x={place.x}
                y={place.y + 8}
                textAnchor="middle"
                fontFamily="serif"
                fontSize={isNow ? 27 : 21}
                fill={isNow ? PAINT.candle : hexToRgba(PAINT.hyacinth, 0.55)}
              >
                {name}
              </Text>
            );
          })}
        </G>
      </Svg>
    </View>
  );
}
