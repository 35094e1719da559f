import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import type { ColorBand, EcgIndex, GaugeTick, RiskLevel, SleepLevel, Unrated } from '../../model/reportDoc';
import { clamp } from '../../model/scale';
import {
  bandColorAt,
  bandWidths,
  GREY_BAND,
  isUnrated,
  levelTicks,
  riskMark,
  UNRATED,
} from '../../wording/scales';
import { Hair } from './headings';
import { Bold, Ink, Small } from './type';

type LevelScaleProps = {
  value: number | null;
  max: number;
  bands: readonly ColorBand[];
  levels: readonly SleepLevel[];
  level: string;
};

export function LevelScale({ value, max, bands, levels, level }: LevelScaleProps) {
  const fraction = value === null ? null : clamp(value / max, 0, 1);
  const color = fraction === null ? P.mute : bandColorAt(bands, fraction);
  return (
    <View style={styles.scale}>
      <Ink>
        当前等级：<Bold style={{ color: legible(color) }}>{level}</Bold>
        {value !== null && `（${value} 分）`}
      </Ink>
      <Track>
        {fraction !== null && <Bubble fraction={fraction} color={color} text={String(value)} />}
        <Strip bands={bands} isGrey={fraction === null} />
        <Ticks ticks={levelTicks(bands, max)} fractionOf={(at) => at / max} />
      </Track>
      <Hair />
      <View style={styles.legend}>
        {levels.map((entry) => (
          <View key={entry.label} style={styles.legendEntry}>
            <View style={[styles.dot, { backgroundColor: entry.color }]} />
            <Ink size="mark" color={P.tick}>
              {entry.range}
            </Ink>
            <Ink size="mark">{entry.label}</Ink>
          </View>
        ))}
      </View>
    </View>
  );
}

type MetricGaugeProps = {
  g: Pick<EcgIndex, 'min' | 'max' | 'bands' | 'ticks' | 'tone' | 'judgment' | 'note'> & {
    value: number | null;
  };
};

export function MetricGauge({
  g: { value, min, max, bands, ticks, tone, judgment, note },
}: MetricGaugeProps) {
  const fractionOf = (at: number) => clamp((at - min) / (max - min || 1), 0, 1);
  return (
    <View style={styles.scale}>
      <Ink size="note" weight="700" color={legible(tone)}>
        指标判断：{judgment}
      </Ink>
      <Track>
        {value === null ? (
          <Ink size="mark" color={P.mute}>
            未采集
          </Ink>
        ) : (
          <Bubble
            fraction={fractionOf(value)}
            color={bandColorAt(bands, fractionOf(value))}
            text={value.toFixed(1)}
          />
        )}
        <Strip bands={bands} />
        <Ticks ticks={ticks} fractionOf={fractionOf} />
      </Track>
      <Small>{note}</Small>
    </View>
  );
}

type RiskGaugeProps = {
  r: { level: RiskLevel | Unrated; bands: readonly ColorBand[]; note: string };
};

export function RiskGauge({ r: { level, bands, note } }: RiskGaugeProps) {
  const mark = isUnrated(level) ? null : riskMark(level, bands);
  return (
    <View style={styles.scale}>
      <Ink size="note" weight="700" color={mark ? legible(mark.color) : P.mute}>
        风险等级：{level}
      </Ink>
      <Track>
        <Strip bands={bands} isGrey={!mark} />
        {mark ? (
          <Marked fraction={mark.middle} width={46}>
            <View style={[styles.thumb, { backgroundColor: mark.color }]} />
            <Ink size="mark" color={P.tick} style={styles.centred}>
              当前
            </Ink>
          </Marked>
        ) : (
          <Ink size="mark" color={P.mute}>
            {UNRATED[level]}
          </Ink>
        )}
      </Track>
      <Small>{note}</Small>
    </View>
  );
}

/** The judgment above and the note below say in words what is drawn here. */
const Track = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={styles.track}>
    {children}
  </View>
);

type MarkedProps = { fraction: number; width: number; children: ReactNode };

/** Centres something of this width on a place of the scale, as far as the scale's ends allow. */
const Marked = ({ fraction, width, children }: MarkedProps) => (
  <View style={styles.marked}>
    <View style={{ flexBasis: `${fraction * 100}%`, flexShrink: 1, minWidth: (width * REACH) / 2 }} />
    <View style={{ width: width * REACH, marginLeft: (width * REACH) / -2 }}>{children}</View>
  </View>
);

const Bubble = ({ fraction, color, text }: { fraction: number; color: string; text: string }) => (
  <Marked fraction={fraction} width={48}>
    <View style={[styles.bubble, { backgroundColor: legible(color) }]}>
      <Ink size="note" weight="700" color={P.paper}>
        {text}
      </Ink>
    </View>
    <View style={[styles.arrow, { backgroundColor: legible(color) }]} />
  </Marked>
);

const Strip = ({ bands, isGrey = false }: { bands: readonly ColorBand[]; isGrey?: boolean }) => (
  <View style={styles.strip}>
    {bandWidths(bands).map((width, i) => (
      <View key={i} style={{ flex: width, backgroundColor: isGrey ? GREY_BAND : bands[i].color }} />
    ))}
  </View>
);

type TicksProps = { ticks: readonly GaugeTick[]; fractionOf: (at: number) => number };

const Ticks = ({ ticks, fractionOf }: TicksProps) => (
  <View style={styles.ticks}>
    {ticks.map(({ at, text }) => (
      <View key={at} style={StyleSheet.absoluteFill}>
        <Marked fraction={fractionOf(at)} width={28}>
          <Ink size="mark" color={P.tick} style={styles.centred}>
            {text}
          </Ink>
        </Marked>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  scale: { marginBottom: 10 * REACH },
  track: { marginTop: 6 * REACH },
  marked: { flexDirection: 'row' },
  centred: { textAlign: 'center' },
  bubble: { alignItems: 'center', paddingVertical: 3 * REACH, borderRadius: 5 * REACH },
  arrow: {
    alignSelf: 'center',
    width: 10 * REACH,
    height: 10 * REACH,
    marginTop: -6 * REACH,
    marginBottom: 2 * REACH,
    transform: [{ rotate: '45deg' }],
  },
  strip: { flexDirection: 'row', height: 9 * REACH, borderRadius: 2, overflow: 'hidden' },
  ticks: { height: 18 * REACH },
  thumb: {
    height: 17 * REACH,
    marginTop: -13 * REACH,
    borderWidth: 2,
    borderColor: P.paper,
    borderRadius: 9 * REACH,
    boxShadow: '0 1px 3px rgba(23, 43, 77, 0.3)',
  },
  legend: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 * REACH },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: 6 * REACH, width: '50%' },
  dot: { width: 8 * REACH, height: 8 * REACH, borderRadius: 4 * REACH },
});
