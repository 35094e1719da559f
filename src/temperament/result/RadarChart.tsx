import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Polygon, Stop, Text as Label } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { middleWithin } from '@/core/screen/text/widthOf';
import { PAINT } from '@/core/theme/paints';
import { T } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

type RadarChartProps = { data: readonly { name: string; value: number; max: number }[]; size?: number };

const RINGS = [1, 2, 3, 4, 5];
const GRID = PAINT.pearl;
const LABEL_SIZE = TYPE.mark;

/** How strong a type is in each dimension. The first points up, the others follow clockwise. */
export function RadarChart({ data, size = 200 }: RadarChartProps) {
  const id = useId();
  const { palette, t } = useSettings();
  const middle = size / 2;
  const radius = 0.38 * size;
  const at = (index: number, reach: number) => {
    const angle = (2 * Math.PI * index) / data.length - Math.PI / 2;
    return { x: middle + reach * Math.cos(angle), y: middle + reach * Math.sin(angle) };
  };
  const outline = (reachOf: (index: number) => number) =>
    data
      .map((_, index) => at(index, reachOf(index)))
      .map(({ x, y }) => `${x},${y}`)
      .join(' ');
  const reaches = data.map(({ value, max }) => (radius * value) / max);
  return (
    <View
      accessible
      role="img"
      aria-label={data.map(({ name, value }) => `${t(name)} ${value}`).join(t('，'))}
      style={styles.chart}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={styles.fitting}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={T.gold} stopOpacity={0.6} />
            <Stop offset="1" stopColor="#A78BFA" stopOpacity={0.3} />
          </LinearGradient>
        </Defs>
        {RINGS.map((ring) => (
          <Polygon
            key={ring}
            points={outline(() => (radius * ring) / RINGS.length)}
            fill="none"
            stroke={GRID}
            strokeOpacity={0.4}
            strokeWidth={1}
          />
        ))}
        {data.map(({ name }, index) => {
          const end = at(index, radius);
          return (
            <Line
              key={name}
              x1={middle}
              y1={middle}
              x2={end.x}
              y2={end.y}
              stroke={GRID}
              strokeOpacity={0.4}
              strokeWidth={1}
            />
          );
        })}
        <Polygon
          points={outline((index) => reaches[index])}
          fill={`url(#${id})`}
          stroke={T.gold}
          strokeWidth={2}
        />
        {data.map(({ name }, index) => {
          const { x, y } = at(index, reaches[index]);
          return <Circle key={name} cx={x} cy={y} r={4} fill={T.gold} />;
        })}
        {data.map(({ name }, index) => {
          const { x, y } = at(index, radius + 20);
          return (
            <Label
              key={name}
              x={middleWithin(size, x, name, LABEL_SIZE)}
              y={y + 4}
              fontSize={LABEL_SIZE}
              fill={palette.sub}
              textAnchor="middle"
            >
              {name}
            </Label>
          );
        })}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ chart: { alignItems: 'center' }, fitting: { maxWidth: '100%' } });
