import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Adjustable } from '@/core/screen/press/Adjustable';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { T, WHITE } from '../theme/tokens';

import { ChartLines } from './ChartLines';
import { ChartTip } from './ChartTip';
import { isReading, plotOf, readingsAt, timeAt, type ArchiveRange, type ChartSeries } from './chartSeries';

type ChartDrawingProps = {
  /** One a position, in time order. */
  labels: readonly string[];
  series: readonly ChartSeries[];
  /** The width that can be seen. */
  room: number;
  height: number;
  /** The position of the present: what comes after it is dashed. */
  nowIndex?: number;
  /** By default where there are at most twelve positions. */
  showDots?: boolean;
  /** A finger on the chart reads its values. */
  interactive?: boolean;
  /** The day to which the labels belong, and their period: they give what is read its time. */
  anchorDate?: string;
  trendRange?: ArchiveRange;
};

/** The least distance between two positions. */
const STEP = 26;
/** No phone draws a year in one piece. */
const PIECE = 900;
/** A finger that rests this near to an edge turns a long chart: through all of it in this many frames, or slower. */
const EDGE = 30;
const TURN_FRAMES = 500;
const SLOWEST = 6;
const FRAME_MS = 16;

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));

export function ChartDrawing(props: ChartDrawingProps) {
  const { labels, series, room, height, nowIndex, interactive, showDots = labels.length <= 12 } = props;
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [offset, setOffset] = useState(0);
  const [finger, setFinger] = useState<{ x: number; y: number }>();

  const width = Math.max(room, 24 + Math.max(labels.length - 1, 1) * STEP);
  const plot = plotOf(series, { width, height, count: labels.length });
  const index = finger && plot.indexAt(finger.x + offset);

  const turnTo = (x: number) => {
    const next = clamp(x, 0, width - room);
    scroller.current?.scrollTo({ x: next, animated: false });
    return next;
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setFinger({
      x: clamp(nativeEvent.locationX, 10, room - 10),
      y: clamp(nativeEvent.locationY, 8, height - 8),
    });
  const leave = () => setFinger(undefined);
  const readAt = (next: number) => {
    const x = plot.xOf(next);
    const turned = turnTo(x - room / 2);
    setOffset(turned);
    setFinger({ x: clamp(x - turned, 10, room - 10), y: height / 2 });
  };

  const showLatest = useEffectEvent(() => {
    const latest = Math.max(...series.map(({ values }) => values.findLastIndex(isReading)));
    const x = plot.xOf(nowIndex ?? latest);
    // A morning is seen from midnight on.
    turnTo(x < room - EDGE ? 0 : x - room / 2);
  });
  useEffect(() => showLatest(), [nowIndex, width]);

  const edge = !finger || width <= room ? 0 : Number(finger.x > room - EDGE) - Number(finger.x < EDGE);
  const turn = useEffectEvent(() => turnTo(offset + edge * Math.max(SLOWEST, width / TURN_FRAMES)));
  useEffect(() => {
    if (!edge) return;
    const turning = setInterval(() => turn(), FRAME_MS);
    return () => clearInterval(turning);
  }, [edge]);

  const firstPiece = Math.max(0, Math.floor((offset - room) / PIECE));
  const lastPiece = Math.min(Math.ceil(width / PIECE) - 1, Math.floor((offset + 2 * room) / PIECE));
  const pieces = Array.from({ length: lastPiece - firstPiece + 1 }, (_, place) => firstPiece + place);
  const read = index ?? nowIndex ?? labels.length - 1;
  return (
    <Adjustable
      aria-label={series.map(({ name }) => name).join(' · ')}
      text={[timeAt(read, props), ...readingsAt(series, read)].join(' ')}
      at={read}
      last={labels.length - 1}
      onStep={readAt}
      onBlur={leave}
      style={[{ width: room, height }, LEFT_TO_RIGHT]}
    >
      <ScrollView
        ref={scroller}
        horizontal
        tabIndex={-1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
      >
        <View style={{ width, height }}>
          {pieces.map((piece) => (
            <View key={piece} style={[styles.piece, { left: piece * PIECE }]}>
              <ChartLines
                labels={labels}
                series={series}
                plot={plot}
                from={piece * PIECE}
                width={Math.min(PIECE, width - piece * PIECE)}
                height={height}
                nowIndex={nowIndex}
                showDots={showDots}
              />
            </View>
          ))}
          {index !== undefined && (
            <View
              style={[
                styles.cursor,
                { left: plot.xOf(index), top: plot.top, height: plot.bottom - plot.top },
              ]}
            />
          )}
          {index !== undefined &&
            series.map(({ name, color, values }) => {
              const value = values[index];
              if (!isReading(value)) return null;
              const place = { left: plot.xOf(index) - 6, top: plot.yOf(value) - 6 };
              return <View key={name} style={[styles.chosen, place, { backgroundColor: color }]} />;
            })}
        </View>
      </ScrollView>
      {interactive && (
        <View
          style={styles.touch}
          onStartShouldSetResponder={() => true}
          onResponderGrant={follow}
          onResponderMove={follow}
          onResponderRelease={leave}
          onResponderTerminate={leave}
        />
      )}
      {finger && index !== undefined && (
        <ChartTip
          time={timeAt(index, props)}
          series={series}
          index={index}
          at={finger}
          room={{ width: room, height }}
        />
      )}
    </Adjustable>
  );
}

const styles = StyleSheet.create({
  piece: { position: 'absolute', top: 0 },
  cursor: { position: 'absolute', width: 1, backgroundColor: T.inkDim, opacity: 0.35 },
  chosen: {
    position: 'absolute',
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: WHITE,
  },
  touch: StyleSheet.absoluteFill,
});
