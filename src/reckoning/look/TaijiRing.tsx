import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, Path, RadialGradient, Stop } from 'react-native-svg';

import { Turning } from '@/core/screen/motion/Turning';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';

import { TaijiDiagram } from './TaijiDiagram';

/** Wood, fire, earth, metal and water. */
const DOTS = [PAINT.grass, PAINT.coral, PAINT.honey, PAINT.pearl, PAINT.blue];

/** The eight trigrams round the board from the south; their lines from within, whole or broken. */
const TRIGRAMS = ['111', '011', '010', '001', '000', '100', '101', '110'];

type TaijiRingProps = {
  size?: number;
  /** Of the circle around the board. */
  color: string;
  /** The time of one turn. */
  turnMs?: number;
  /** What stands still upon it. */
  children?: ReactNode;
};

/** The board of yin and yang, turning among the five elements. */
export function TaijiRing({ size = 150, color, turnMs = 8000, children }: TaijiRingProps) {
  const id = useId();
  const radius = size / 2;
  const [dots, trigrams] = [radius * 0.8, radius * 0.59];
  return (
    <View style={[{ width: size, height: size }, LEFT_TO_RIGHT]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Turning durationMs={turnMs}>
          <Svg width={size} height={size} viewBox={`${-radius} ${-radius} ${size} ${size}`}>
            <Defs>
              {DOTS.map((fill, index) => (
                <RadialGradient key={fill} id={`${id}${index}`}>
                  <Stop offset="0.3" stopColor={fill} stopOpacity={0.55} />
                  <Stop offset="1" stopColor={fill} stopOpacity={0} />
                </RadialGradient>
              ))}
            </Defs>
            {TRIGRAMS.map((lines, index) => (
              <G key={lines} transform={`rotate(${index * 45})`}>
                <Path d={trigramPath(lines, trigrams)} stroke={GOLD_LINE} strokeWidth={1.5} opacity={0.85} />
              </G>
            ))}
            {DOTS.map((fill, index) => (
              <G key={fill} transform={`rotate(${index * 72}) translate(0 ${-dots})`}>
                <Circle r={radius * 0.17} fill={`url(#${id}${index})`} />
                <Circle r={radius * 0.08} fill={fill} />
              </G>
            ))}
            <TaijiDiagram size={size * 0.53} />
          </Svg>
        </Turning>
        <Svg
          width={size}
          height={size}
          viewBox={`${-radius} ${-radius} ${size} ${size}`}
          style={StyleSheet.absoluteFill}
        >
          <Circle r={radius - 1} fill="none" stroke={color} strokeOpacity={0.33} strokeWidth={1} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const GAP = 3.4;

/** Three short lines below each other, the first next to the middle. */
const trigramPath = (lines: string, radius: number) =>
  [...lines]
    .map((line, index) => {
      const y = -radius - index * GAP;
      return line === '1' ? `M-5.5 ${y}H5.5` : `M-5.5 ${y}H-1.2M1.2 ${y}H5.5`;
    })
    .join('');
