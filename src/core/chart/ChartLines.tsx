import { useId } from 'react';
import Svg, {
  Circle,
  Defs,
  G,
  Line,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Text as SvgText,
} from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { T } from '@/core/theme/tokens';

import { isReading, type ChartSeries, type plotOf } from './chartSeries';

type ChartLinesProps = {
  labels: readonly string[];
  series: readonly ChartSeries[];
  plot: ReturnType<typeof plotOf>;
  /** The part of the drawing that is shown here. */
  from: number;
  width: number;
  height: number;
  nowIndex?: number;
  showDots: boolean;
};

const MOST_LABELS = 7;

/** All of a chart that stays still under the finger. */
export function ChartLines({
  labels,
  series,
  plot,
  from,
  width,
  height,
  nowIndex,
  showDots,
}: ChartLinesProps) {
  const { palette } = useSettings();
  const { left, right, top, bottom, xOf, yOf } = plot;
  const nowX = nowIndex === undefined ? undefined : xOf(nowIndex);
  const labelEvery = Math.max(1, Math.ceil(labels.length / MOST_LABELS));
  const last = labels.length - 1;
  const normal = series.length === 1 ? series[0].normal : undefined;
  return (
    <Svg width={width} height={height} viewBox={`${from} 0 ${width} ${height}`}>
      {normal && (
        <Rect
          x={left}
          width={right - left}
          y={yOf(normal[1])}
          height={yOf(normal[0]) - yOf(normal[1])}
          fill={palette.safe}
          opacity={0.09}
        />
      )}
      {[top, (top + bottom) / 2, bottom].map((y) => (
        <Line
          key={y}
          x1={left}
          x2={right}
          y1={y}
          y2={y}
          stroke={T.border}
          strokeDasharray={y < bottom ? '3,4' : undefined}
        />
      ))}
      {nowX !== undefined && (
        <Line x1={nowX} x2={nowX} y1={top} y2={bottom} stroke={T.gold} strokeDasharray="3,3" opacity={0.55} />
      )}
      {series.map((one) => (
        <SeriesLine key={one.name} series={one} plot={plot} nowIndex={nowIndex} showDots={showDots} />
      ))}
      {labels.map(
        (label, index) =>
          (index === last || (index % labelEvery === 0 && last - index > labelEvery / 2)) && (
            <SvgText
              key={index}
              x={xOf(index)}
              y={height - 8}
              fontSize={10}
              fill={palette.sub}
              textAnchor="middle"
            >
              {label}
            </SvgText>
          ),
      )}
    </Svg>
  );
}

type SeriesLineProps = Pick<ChartLinesProps, 'plot' | 'nowIndex' | 'showDots'> & { series: ChartSeries };
type Point = { index: number; x: number; y: number };

const lineThrough = (points: readonly Point[]) =>
  points.map(({ x, y }, place) => `${place ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('');

/** What has been, above a light of its colour; and what is expected, dashed. */
function SeriesLine({ series, plot, nowIndex, showDots }: SeriesLineProps) {
  const id = useId();
  const { color, values, pointColors } = series;
  const points = values.flatMap((value, index) =>
    isReading(value) ? [{ index, x: plot.xOf(index), y: plot.yOf(value) }] : [],
  );
  const past = nowIndex === undefined ? points : points.filter(({ index }) => index <= nowIndex);
  const coming = nowIndex === undefined ? [] : points.filter(({ index }) => index >= nowIndex);
  const current = points.find(({ index }) => index === nowIndex) ?? points.at(-1);
  const colorOf = ({ index }: Point) => pointColors?.[index] ?? color;
  const stroke = { stroke: color, strokeWidth: 2, strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
  return (
    <G>
      {past.length > 1 && (
        <>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={color} stopOpacity={0.2} />
              <Stop offset="1" stopColor={color} stopOpacity={0.01} />
            </LinearGradient>
          </Defs>
          <Path
            d={`${lineThrough(past)}L${past.at(-1)!.x} ${plot.bottom}L${past[0].x} ${plot.bottom}Z`}
            fill={`url(#${id})`}
          />
        </>
      )}
      <Path d={lineThrough(past)} fill="none" {...stroke} />
      {coming.length > 1 && (
        <Path d={lineThrough(coming)} fill="none" {...stroke} opacity={0.4} strokeDasharray="5,4" />
      )}
      {showDots &&
        points.map((point) => (
          <Circle
            key={point.index}
            cx={point.x}
            cy={point.y}
            r={3}
            stroke={colorOf(point)}
            strokeWidth={1.5}
            fill={pointColors ? colorOf(point) : '#FFFFFF'}
          />
        ))}
      {current && (
        <Circle
          cx={current.x}
          cy={current.y}
          r={4}
          fill={colorOf(current)}
          stroke="#FFFFFF"
          strokeWidth={1.5}
        />
      )}
    </G>
  );
}
