/*
 * Shows one EmotionDetail in three ways: as stacked bars by hour, as a sentence, and as dots on a
 * plane of valence and arousal. The cards do not depend on one another, but the keys of the detail
 * tie its parts together: a segment of an hour finds its colour in the summary, and the dominant
 * emotion is picked out among the dots. Bars, hours and plot carry LEFT_TO_RIGHT, so time and
 * valence run the same way in every language.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';
import { hourOfDay } from '@/i18n/timeOfDay';

import type { EmotionDetail } from '../metricCard';
import { MetricPanel } from './MetricPanel';

/**
 * The hours named below the bars; each is written by hourOfDay.
 */
const HOURS = [0, 4, 8, 12, 16, 20];

type EmotionPercentCardProps = {
  detail: EmotionDetail;
  /** The present hour: those after it are still to come. */
  nowIndex?: number;
};

/**
 * Each share is used as flex, so shares of 60 and 40 split a bar of 110 into 66 and 44. Flex is
 * relative: shares that do not add up to 100 still fill the bar. With nowIndex at 14, hour 14 is
 * drawn and 15 onward are blank bars. The test is against undefined because 0, midnight, is a
 * valid hour.
 */
export function EmotionPercentCard({ detail, nowIndex }: EmotionPercentCardProps) {
  const { t } = useSettings();
  // A segment carries only its key and share, so the summary must hold the matching colour. A key
  // it lacks falls back to pearl and the segment is still drawn.
  const colorOfKey = (key: string) => detail.summary.find((entry) => entry.key === key)?.color ?? PAINT.pearl;
  return (
    <MetricPanel icon="happy" title={t('情绪百分比')}>
      <View aria-hidden style={[styles.bars, LEFT_TO_RIGHT]}>
        {detail.timeline.map(({ hour, segments }) =>
          nowIndex !== undefined && hour > nowIndex ? (
            <View key={hour} style={[styles.bar, styles.coming]} />
          ) : (
            <View key={hour} style={styles.bar}>
              {segments
                .filter(({ pct }) => pct > 0)
                .map(({ key, pct }) => (
                  <View key={key} style={{ flex: pct, backgroundColor: colorOfKey(key) }} />
                ))}
            </View>
          ),
        )}
      </View>
      <View style={[styles.hours, LEFT_TO_RIGHT]}>
        {HOURS.map((hour) => (
          <Text key={hour} size="mark" tone="sub">
            {hourOfDay(hour)}
          </Text>
        ))}
      </View>
      <View style={styles.legend}>
        {detail.summary.map(({ key, name, color, pct }) => (
          <View key={key} style={styles.entry}>
            <View style={[styles.chip, { backgroundColor: color }]}>
              <Text size="note" weight="600" style={styles.onColor}>
                {t(name)}
              </Text>
            </View>
            <Text size="detail" weight="600">
              {`${pct}%`}
            </Text>
          </View>
        ))}
      </View>
    </MetricPanel>
  );
}

export function EmotionAnalysisCard({ detail }: { detail: EmotionDetail }) {
  const { t } = useSettings();
  return (
    <MetricPanel icon="analytics" title={t('情绪分析')}>
      <Text size="body">{t(detail.stateText)}</Text>
    </MetricPanel>
  );
}

/**
 * Fixed, unlike the width, so the vertical place of a dot needs no measuring. The plot's style and
 * the markers must use the same number.
 */
const PLOT_HEIGHT = 220;
/**
 * Half of this, 14, is taken off a marker's top to set the dot about its arousal. It is one height
 * for all markers, while the drawn dots vary with intensity.
 */
const MARKER = 28;
/** Room for the longest name of an emotion below its dot. */
const NAME_WIDTH = 88;

/** Where the emotions of a day lie between unpleasant and pleasant, calm and stirred. */
export function EmotionValenceCard({ detail }: { detail: EmotionDetail }) {
  const { t, palette, isDark } = useSettings();
  // Stays 0 until the first layout reports the real width. The dots wait for that, since their
  // horizontal place is a part of the width; later layouts update it and move them.
  const [width, setWidth] = useState(0);
  // Takes text that is already translated; `place` names the two edges from which the label is
  // offset.
  const corner = (text: string, place: object) => (
    <Text size="mark" tone="sub" style={[styles.corner, place]}>
      {text}
    </Text>
  );
  return (
    <MetricPanel icon="grid" title={t('情绪效价图')}>
      <View
        style={[styles.plot, LEFT_TO_RIGHT, { borderColor: palette.border }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={[styles.across, { backgroundColor: palette.border }]} />
        <View style={[styles.down, { backgroundColor: palette.border }]} />
        {corner(t('高唤醒 · 积极'), { top: 6, right: 8 })}
        {corner(t('高唤醒 · 消极'), { top: 6, left: 8 })}
        {corner(t('低唤醒 · 积极'), { bottom: 6, right: 8 })}
        {corner(t('低唤醒 · 消极'), { bottom: 6, left: 8 })}
        {width > 0 &&
          detail.valenceMap.map(({ key, name, color, valence, arousal, intensity }) => {
            // The dominant emotion is set apart in four ways: full opacity, a border, bold text
            // and a border colour that follows the dark mode.
            const isDominant = key === detail.dominant;
            // The diameter grows with intensity: 0 gives 14 and 10 gives 2 * (7 + 4) = 22. The
            // floor on the radius keeps it from falling below 12.
            const size = 2 * Math.max(6, 7 + 0.4 * intensity);
            // Valence runs from -1 to 1 and arousal from 0 to 1, with the top as the highest. In a
            // plot 300 wide, valence 0 gives 150 - 44 = 106, which centres the 88 wide marker on
            // the middle line; arousal 0.5 gives 110 - 14 = 96. Values outside these ranges are
            // not clamped.
            return (
              <View
                key={key}
                style={[
                  styles.marker,
                  {
                    left: ((valence + 1) / 2) * width - NAME_WIDTH / 2,
                    top: (1 - arousal) * PLOT_HEIGHT - MARKER / 2,
                    opacity: isDominant ? 1 : 0.82,
                  },
                ]}
              >
                <View
                  style={[
                    { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
                    isDominant && { borderWidth: 2.5, borderColor: isDark ? WHITE : T.inkDeep },
                  ]}
                />
                <Text size="mark" weight={isDominant ? '700' : '400'} numberOfLines={1}>
                  {t(name)}
                </Text>
              </View>
            );
          })}
      </View>
      <Text size="note" tone="sub">
        {t(
          '横轴为效价（消极 → 积极），纵轴为唤醒度（低 → 高）；圆点大小代表当日情绪强度，主导情绪以深色描边标示。',
        )}
      </Text>
    </MetricPanel>
  );
}

/**
 * The two axis lines at 50% stand for valence 0 and arousal 0.5, as the marker formula has it. The
 * marker's fixed width with centred content keeps a dot in place however long its name is.
 * Clipping in `bar` gives the stacked segments its rounded corners.
 */
const styles = StyleSheet.create({
  bars: { height: 110, flexDirection: 'row', gap: 3 },
  bar: { flex: 1, borderRadius: 3, overflow: 'hidden', backgroundColor: hexToRgba(PAINT.grey, 0.08) },
  coming: { backgroundColor: hexToRgba(PAINT.grey, 0.35), opacity: 0.55 },
  hours: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 },
  entry: { alignItems: 'center', gap: 4 },
  chip: { minWidth: 44, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 11 },
  onColor: { color: WHITE },
  plot: { height: PLOT_HEIGHT, borderWidth: 1, borderRadius: 14 },
  across: { position: 'absolute', top: '50%', left: 0, right: 0, height: 1 },
  down: { position: 'absolute', left: '50%', top: 0, bottom: 0, width: 1 },
  corner: { position: 'absolute' },
  marker: { position: 'absolute', width: NAME_WIDTH, alignItems: 'center' },
});
