import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Rect, Text as SvgText } from 'react-native-svg';

import { fmtDate } from '@/almanac/calendarDays';
import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import type { SleepStage } from '@/ring/sync/sleepSession';

import { MetricFigures } from '../cards/MetricFigures';
import { Legend } from '../cards/MetricPanel';
import { fmtClock, fmtHours, fmtSpan, nightFigures, type NightSession, type StageRow } from './sleepFigures';

/** In the order of the legend; `row` counts from the top of the drawing. */
const STAGES: Readonly<Record<SleepStage, { name: string; color: string; row: number }>> = zh({
  awake: { name: '清醒', color: PAINT.gold, row: 0 },
  light: { name: '浅睡', color: PAINT.cobalt, row: 2 },
  deep: { name: '深睡', color: PAINT.navy, row: 3 },
  rem: { name: '快速眼动', color: PAINT.lavender, row: 1 },
});
/** On a dark page the deepest blue would not be seen. */
const DEEP_AT_NIGHT = PAINT.cobalt;
const LIGHT_AT_NIGHT = PAINT.cornflower;

const UNRECORDED = hexToRgba(PAINT.haze, 0.1);
const UNKNOWN_STAGE = { color: T.gold, row: STAGES.light.row };
const [HEIGHT, MARGIN, ROW, BASELINE] = [144, 4, 30, 140];
const NARROWEST = 0.4;

const asIs: Translate = (text) => text;

/** One night by its stages, on a true line of time. */
export function SleepStageBand({ session, t = asIs }: { session: NightSession; t?: Translate }) {
  const { isDark, palette } = useSettings();
  const [width, setWidth] = useState(0);
  const { startAt, endAt } = session;
  const night = nightFigures(session);
  const withDate = fmtDate(new Date(startAt)) !== fmtDate(new Date(endAt));
  const [start, end] = [fmtClock(startAt, withDate), fmtClock(endAt, withDate)];

  const stageOf = (stage: string) => {
    const known = Object.hasOwn(STAGES, stage) ? STAGES[stage as SleepStage] : UNKNOWN_STAGE;
    const atNight = { deep: DEEP_AT_NIGHT, light: LIGHT_AT_NIGHT }[stage];
    return { ...known, color: (isDark && atNight) || known.color };
  };
  const room = Math.max(width - 2 * MARGIN, 0);
  const drawn = ({ startAt: from, endAt: to }: { startAt: number; endAt: number }, row: number) => ({
    x: MARGIN + ((from - startAt) / night.inBed) * room,
    width: ((to - from) / night.inBed) * room,
    y: MARGIN + ROW * row,
    height: ROW,
  });

  return (
    <View style={styles.night}>
      <View style={styles.times}>
        <TimeCell caption={t('入睡')} value={start} />
        <TimeCell
          caption={t('实睡时长')}
          value={fmtHours(night.asleep, t)}
          note={night.inBed - night.asleep > 60_000 ? `${t('卧床')} ${fmtHours(night.inBed, t)}` : undefined}
        />
        <TimeCell caption={t('醒来')} value={end} />
      </View>
      <Legend
        entries={Object.keys(STAGES).map((key) => ({
          key,
          color: stageOf(key).color,
          label: t(STAGES[key as SleepStage].name),
        }))}
      />
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.band, LEFT_TO_RIGHT]}
      >
        {width > 0 && (
          <Svg width={width} height={HEIGHT} aria-hidden>
            {night.gaps.map((gap) => (
              <Rect key={`gap-${gap.startAt}`} {...drawn(gap, STAGES.light.row)} fill={UNRECORDED} />
            ))}
            {night.clipped.map((span) => {
              const { color, row } = stageOf(span.stage);
              const place = drawn(span, row);
              return place.width < NARROWEST ? null : (
                <Rect key={`${span.stage}-${span.startAt}`} {...place} rx={2} fill={color} />
              );
            })}
            <SvgText x={MARGIN} y={BASELINE} fontSize={10} fill={palette.sub}>
              {start}
            </SvgText>
            <SvgText x={width - MARGIN} y={BASELINE} fontSize={10} fill={palette.sub} textAnchor="end">
              {end}
            </SvgText>
          </Svg>
        )}
      </View>
      <View style={styles.rows}>
        {night.rows.map((row) => (
          <StageLine
            key={row.stage}
            row={row}
            color={row.stage === 'unrecorded' ? hexToRgba(PAINT.haze, 0.45) : stageOf(row.stage).color}
            name={t(row.stage === 'unrecorded' ? '未记录' : STAGES[row.stage].name)}
            time={row.ms > 0 ? fmtHours(row.ms, t) : fmtSpan(null, t)}
          />
        ))}
      </View>
      <MetricFigures
        size="heading"
        figures={[
          { caption: t('睡眠效率'), value: `${night.efficiency}%` },
          { caption: t('夜醒次数'), value: night.wakings },
          { caption: t('最长连续'), value: fmtHours(night.longest, t) },
        ]}
      />
      {night.hasUnrecorded && (
        <Text size="note" tone="sub">
          {t('戒指未采集到该时段的分期明细，不影响总时长统计')}
        </Text>
      )}
    </View>
  );
}

const TimeCell = ({ caption, value, note }: { caption: string; value: string; note?: string }) => (
  <View style={styles.time}>
    <Text size="note" tone="sub">
      {caption}
    </Text>
    <Text weight="700" style={styles.centred}>
      {value}
    </Text>
    {note && (
      <Text size="mark" tone="sub" style={styles.centred}>
        {note}
      </Text>
    )}
  </View>
);

type StageLineProps = { row: StageRow; color: string; name: string; time: string };

function StageLine({ row: { percent }, color, name, time }: StageLineProps) {
  const { palette } = useSettings();
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="detail" style={styles.name}>
        {name}
      </Text>
      <Text size="detail" weight="600" style={styles.percent}>
        {`${percent}%`}
      </Text>
      <FillBar percent={percent} color={color} track={palette.border} height={5} style={styles.track} />
      <Text size="note" tone="sub" style={styles.length}>
        {time}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  night: { gap: 14 },
  times: { flexDirection: 'row' },
  time: { flex: 1, alignItems: 'center', gap: 1 },
  centred: { textAlign: 'center' },
  band: { height: HEIGHT },
  rows: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  name: { minWidth: 56 },
  percent: { minWidth: 36, textAlign: 'right' },
  track: { flex: 1 },
  length: { minWidth: 86, textAlign: 'right' },
});
