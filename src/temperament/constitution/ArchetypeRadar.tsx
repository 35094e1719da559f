import { Dimensions, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Polygon, Text as Label } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { middleWithin } from '@/core/screen/text/widthOf';
import { Touch } from '@/core/screen/Touch';
import { TYPE } from '@/core/theme/type';

import type { RadarDimension } from './constitutionApi';

const SIZE = Math.min(Dimensions.get('window').width - 64, 300);
const MIDDLE = SIZE / 2;
/** The labels stand around it. */
const RADIUS = MIDDLE - 44;
/** Less would let the shape fall into its middle. */
const LEAST = 4;
const LABEL_SIZE = TYPE.note;

/** The first axis points up, the others follow clockwise. */
function pointAt(index: number, part: number) {
  const angle = ((60 * index - 90) * Math.PI) / 180;
  return { x: MIDDLE + RADIUS * part * Math.cos(angle), y: MIDDLE + RADIUS * part * Math.sin(angle) };
}

export type RadarVertex = RadarDimension & { value: number };

type ArchetypeRadarProps = {
  radar: readonly { label: string; value: number }[];
  dims: readonly RadarDimension[];
  color: string;
  onVertexPress: (vertex: RadarVertex) => void;
};

/** Six values of a type, each of which tells more when it is pressed. */
export function ArchetypeRadar({ radar, dims, color, onVertexPress }: ArchetypeRadarProps) {
  const { t, palette } = useSettings();
  const outline = (partOf: (index: number) => number) =>
    radar
      .map((_, index) => pointAt(index, partOf(index)))
      .map(({ x, y }) => `${x},${y}`)
      .join(' ');
  const parts = radar.map(({ value }) => Math.max(value, LEAST) / 100);
  const press = (index: number) => () => {
    const { label, value } = radar[index];
    onVertexPress({ meaning: '', weight: '', ...dims.find((dim) => dim.label === label), label, value });
  };
  return (
    <View style={[styles.chart, LEFT_TO_RIGHT]}>
      <Svg width={SIZE} height={SIZE}>
        {[0.33, 0.66, 1].map((part) => (
          <Polygon
            key={part}
            points={outline(() => part)}
            fill="none"
            stroke="rgba(120,110,150,0.18)"
            strokeWidth={1}
          />
        ))}
        {radar.map(({ label }, index) => {
          const { x, y } = pointAt(index, 1);
          return (
            <Line
              key={label}
              x1={MIDDLE}
              y1={MIDDLE}
              x2={x}
              y2={y}
              stroke="rgba(120,110,150,0.15)"
              strokeWidth={1}
            />
          );
        })}
        <Polygon
          points={outline((index) => parts[index])}
          fill={`${color}33`}
          stroke={color}
          strokeWidth={2}
        />
        {radar.map(({ label, value }, index) => {
          const { x, y } = pointAt(index, parts[index]);
          const name = pointAt(index, 1.22);
          const nameX = middleWithin(SIZE, name.x, t(label), LABEL_SIZE);
          return [
            <Circle
              key={`${label}.dot`}
              cx={x}
              cy={y}
              r={4.5}
              fill={color}
              stroke="#FFFFFF"
              strokeWidth={1.5}
            />,
            <Label
              key={label}
              x={nameX}
              y={name.y}
              fontSize={LABEL_SIZE}
              fontWeight="600"
              fill={palette.text}
              textAnchor="middle"
            >
              {t(label)}
            </Label>,
            <Label
              key={`${label}.value`}
              x={nameX}
              y={name.y + 15}
              fontSize={LABEL_SIZE}
              fontWeight="700"
              fill={color}
              textAnchor="middle"
            >
              {value}
            </Label>,
          ];
        })}
      </Svg>
      {radar.map(({ label, value }, index) => {
        const { x, y } = pointAt(index, parts[index]);
        return (
          <Touch
            key={label}
            aria-label={`${t(label)} ${value}`}
            onPress={press(index)}
            style={[styles.vertex, { left: x - REACH, top: y - REACH }]}
          />
        );
      })}
    </View>
  );
}

/** How far from a point a finger still hits it. */
const REACH = 22;

const styles = StyleSheet.create({
  chart: { width: SIZE, height: SIZE, alignSelf: 'center' },
  vertex: { position: 'absolute', width: 2 * REACH, height: 2 * REACH, borderRadius: REACH },
});
