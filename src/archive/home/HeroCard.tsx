/*
 * Draws the narrow card that sums up a person's day: a state line, a ring with the life index, a
 * curve of the day's periods, the current double hour and three small bars. Everything comes from
 * one record whose parts may be missing; a missing part shows a dash, an empty ring or a fallback,
 * and its button goes dead. The card keeps no state of its own and reports taps through its
 * callbacks. The clock is consulted only to name the hour when the record marks no current period.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { MemberOverview, MemberTreasure } from '@/core/profiles/lifeRecords';
import { doubleHourOf } from '@/almanac/doubleHours';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useTenMinutes } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { REACH } from '@/core/theme/responsive';
import { GOLD_LINE, WHITE, BRAND } from '@/core/theme/tokens';
import { useServerText } from '@/home/life/stateText';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { MayOpen } from '../look/cardParts';

import { GradientRing } from './GradientRing';
import { trendMarkOf } from './trendMark';
import { ZiwuCurve } from './ZiwuCurve';

/**
 * Other widths follow from it: the curve gets 194 and the hour button at most 172.
 */
const WIDTH = 196;
/**
 * Both the size of the ring and the height of the layer over it, which is what centres the number
 * inside the ring.
 */
const RING = 88;

type HeroCardProps = {
  record: MemberOverview;
  onOpenState: () => void;
  onOpenHours: () => void;
  /**
   * The same keys go to the metric callback from two places: `lifeIndex` from the card itself, the
   * other three from the bars.
   */
  onOpenMetric: (key: 'lifeIndex' | 'jing' | 'qi' | 'shen') => void;
};

/** How somebody is today, at a glance. */
export function HeroCard({ record, onOpenState, onOpenHours, onOpenMetric }: HeroCardProps) {
  const { palette, isDark, t } = useSettings();
  const serverText = useServerText();
  // The defaults cover a record with nothing in it yet. An empty `ziwu` also takes away the press
  // on the hour, since there would be no periods to open.
  const { stateText = '', lifeIndex, jingQiShen, ziwu = [] } = record;
  const { name, meridian } = doubleHourOf(useTenMinutes().getHours());
  // A period marked as current in the record wins over the clock. The fallback renames `meridian`
  // to `organ`, so that the pill below can read both in the same way.
  const now = ziwu.find(({ current }) => current) ?? { name, organ: meridian };
  // Worked out even without a trend, but the icon is drawn only when there is one.
  const mark = trendMarkOf(lifeIndex?.trend);
  // The gradient is the card's border: it shows through the 1.2 points of padding around the inner
  // view. Inside, a button covers the whole card and must come first, so that the state, the hour
  // and the bars lie above it. The ring ignores touches, and a tap on it therefore reaches that
  // button and opens the life index.
  return (
    <LinearGradient colors={[WHITE, GOLD_LINE, hexToRgba(palette.primary, 0.5)]} style={styles.edge}>
      <View
        style={[
          styles.card,
          { backgroundColor: isDark ? hexToRgba(palette.card, 0.96) : hexToRgba(PAINT.snow, 0.94) },
        ]}
      >
        {/* Lies beneath, so that what stands on it stays a button of its own. */}
        <Touch
          testID="hero-card"
          aria-label={`${t('生命指数')} ${lifeIndex?.value ?? '--'}`}
          disabled={!lifeIndex}
          onPress={() => onOpenMetric('lifeIndex')}
          style={StyleSheet.absoluteFill}
        />
        <MayOpen testID="hero-state-btn" onPress={lifeIndex ? onOpenState : undefined} style={styles.state}>
          <Text size="note" tone="sub">
            {lifeIndex ? serverText(stateText) : t(zh('还没有可以显示的状态'))}
          </Text>
        </MayOpen>
        <View style={styles.ring}>
          <GradientRing size={RING} stroke={9} percent={lifeIndex?.value ?? 0} />
          <View style={styles.centre}>
            {/* The ring is as large on a mirror as on a phone. */}
            {!!lifeIndex?.trend && <Icon name={mark.icon} size={12 / REACH} color={mark.color} />}
            <Text size="display" weight="700" style={styles.value}>
              {lifeIndex?.value ?? '--'}
            </Text>
          </View>
          <ZiwuCurve periods={ziwu} width={WIDTH - 2} height={22} />
        </View>
        <MayOpen testID="ziwu-btn" onPress={ziwu.length ? onOpenHours : undefined} style={styles.hour}>
          <View style={[styles.hourPill, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="600" tone="primaryDeep" numberOfLines={2} style={styles.centred}>
              {tpl(t, '{name} · {organ}当令', { name: t(now.name), organ: t(now.organ) })}
            </Text>
          </View>
        </MayOpen>
        <View style={styles.bars}>
          {(['jing', 'qi', 'shen'] as const).map((key) => (
            <JqsBar
              key={key}
              label={LABELS[key]}
              {...jingQiShen?.[key]}
              disabled={!jingQiShen}
              onPress={() => onOpenMetric(key)}
            />
          ))}
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * Declared below the component that uses it, which works because it is read at render time, after
 * the module has loaded.
 */
const LABELS = zh({ jing: '精', qi: '气', shen: '神' });
/**
 * The height of a full bar in points, used by the style as well as by the calculation of the fill.
 */
const TRACK = 49;
/**
 * Shares under about 12 percent, 6 of 49 points, all look alike: a value of 10 would give 4.9 and
 * is drawn as 6.
 */
const LEAST_FILL = 6;

/**
 * The fields of `MemberTreasure` are spread in from a lookup that may be undefined. The bar then
 * has no value or colours and shows a dash over its label.
 */
type JqsBarProps = MemberTreasure & { label: string; disabled: boolean; onPress: () => void };

function JqsBar({ label, value, color, bgColor, disabled, onPress }: JqsBarProps) {
  const { isDark, t } = useSettings();
  // Limits the bar only: 130 fills it, -5 and a missing value both count as 0, and the number
  // beneath is printed as it came. A value of 50 gives 0.5 and a fill of 24.5 points.
  const share = Math.min(100, Math.max(0, value ?? 0)) / 100;
  // In dark mode the track is a faint tint of the bar's own colour, if it has one. In every other
  // case it takes the given background, or a light brand tint when that is missing.
  const track = isDark && color ? hexToRgba(color, 0.2) : (bgColor ?? hexToRgba(BRAND, 0.1));
  return (
    <Touch disabled={disabled} onPress={onPress} style={styles.bar}>
      <View style={[styles.track, { backgroundColor: track }]}>
        <View
          style={[styles.fill, { height: Math.max(LEAST_FILL, share * TRACK), backgroundColor: color }]}
        />
      </View>
      <Text size="detail" weight="700" style={styles.number}>
        {value ?? '--'}
      </Text>
      <Text size="mark" tone="sub" numberOfLines={1} style={styles.tight}>
        {t(label)}
      </Text>
    </Touch>
  );
}

/**
 * `pointerEvents: 'none'` on `ring` is what lets taps through to the button beneath. `flex-end` on
 * `track` makes the fill rise from the bottom, and `overflow` clips it to the rounded ends. The
 * outer radius of 26 against 25 inside keeps the thin gradient edge even around the corners.
 */
const styles = StyleSheet.create({
  edge: {
    width: WIDTH,
    minHeight: 318,
    padding: 1.2,
    borderRadius: 26,
    boxShadow: '0 14px 40px rgba(60, 34, 140, 0.16)',
  },
  card: { flex: 1, borderRadius: 25, paddingVertical: 12, justifyContent: 'space-between', gap: 4 },
  state: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14, paddingBottom: 6 },
  centred: { textAlign: 'center', lineHeight: undefined },
  tight: { lineHeight: undefined },
  ring: { alignItems: 'center', pointerEvents: 'none' },
  centre: { position: 'absolute', height: RING, alignItems: 'center', justifyContent: 'center' },
  value: { lineHeight: undefined },
  hour: { alignSelf: 'center', minHeight: 44, maxWidth: WIDTH - 24, justifyContent: 'center' },
  hourPill: { minHeight: 30, paddingHorizontal: 14, borderRadius: 15, justifyContent: 'center' },
  bars: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: 12 },
  bar: { minWidth: 44, alignItems: 'center' },
  track: { width: 10, height: TRACK, borderRadius: 5, justifyContent: 'flex-end', overflow: 'hidden' },
  fill: { borderRadius: 5 },
  number: { marginTop: 4, lineHeight: undefined },
});
