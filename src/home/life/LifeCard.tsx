import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import type { HomeNow } from '../calendarLine';

import { IndexRing } from './IndexRing';
import { TREASURE_FILLS, type LifeOverview } from './lifeOverview';
import { TREASURES, type Treasure } from './treasures';

type LifeCardProps = {
  overview: LifeOverview | undefined;
  weather: HomeNow['weather'];
  /** Place, weather and day. */
  moment: string;
  stateText: string;
  onOpen: () => void;
  onOpenState: () => void;
};

/** How the user is today. */
export function LifeCard({ overview, weather, moment, stateText, onOpen, onOpenState }: LifeCardProps) {
  const { palette, isDark, t } = useSettings();
  const { value, level } = overview?.lifeIndex ?? {};
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: hexToRgba(palette.card, 0.7) },
        { borderColor: isDark ? palette.border : WHITE },
      ]}
    >
      <View style={styles.light} />
      {/* Lies beneath, so that the state text stays a button of its own. */}
      <Touch
        aria-label={`${t('生命指数')} ${value ?? '--'}`}
        onPress={onOpen}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.head}>
        <Text size="body" weight="600" style={styles.title}>
          {t('生命指数')}
        </Text>
        <View style={styles.moment}>
          {weather && (
            <Icon
              name={(weather.icon ?? 'sunny') as IconName}
              size={16}
              color={weather.color ?? PAINT.honey}
            />
          )}
          <Text size="note" tone="sub" numberOfLines={2} style={styles.shrink}>
            {moment}
          </Text>
        </View>
      </View>
      <View style={styles.figures}>
        <IndexRing value={value} level={t(level ?? '')} />
        <View style={styles.bars}>
          {TREASURES.map((key) => (
            <Bar key={key} treasure={key} value={overview?.jingQiShen[key]?.value} />
          ))}
        </View>
      </View>
      <Touch onPress={onOpenState} style={styles.state}>
        <Text size="detail" tone="sub">
          {stateText}
        </Text>
      </Touch>
    </View>
  );
}

const BARS: Record<Treasure, { label: string; track: string }> = zh({
  jing: { label: '精', track: PAINT.ice },
  qi: { label: '气', track: PAINT.blush },
  shen: { label: '神', track: PAINT.opal },
});

const TRACK_HEIGHT = 62;

function Bar({ treasure, value }: { treasure: Treasure; value: number | undefined }) {
  const { isDark, t } = useSettings();
  const { label, track } = BARS[treasure];
  const fill = TREASURE_FILLS[treasure];
  const isKnown = Number.isFinite(value);
  const share = isKnown ? Math.min(100, Math.max(0, value!)) / 100 : 0;
  return (
    <View accessible aria-label={`${t(label)} ${isKnown ? value : '--'}`} style={styles.bar}>
      <View style={[styles.track, { backgroundColor: isDark ? hexToRgba(fill, 0.2) : track }]}>
        <LinearGradient
          colors={[fill, hexToRgba(fill, 0.55)]}
          style={[styles.fill, { height: Math.round(share * TRACK_HEIGHT * 10) / 10 }]}
        />
      </View>
      <Text size="body" weight="600" style={styles.number}>
        {isKnown ? value : '--'}
      </Text>
      <Text size="note" tone="sub" style={styles.label}>
        {t(label)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
    borderRadius: 28,
    borderWidth: 1,
    boxShadow: '0 16px 44px rgba(60, 34, 140, 0.10)',
  },
  light: {
    position: 'absolute',
    top: -1,
    start: 28,
    width: 56,
    height: 2,
    borderRadius: 1,
    backgroundColor: GOLD_LINE,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    pointerEvents: 'none',
  },
  title: { flexShrink: 0 },
  moment: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  figures: {
    flexDirection: 'row',
    // On a page that was zoomed in the bars stand below the ring.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    marginTop: 12,
    pointerEvents: 'none',
  },
  bars: { flexGrow: 1, flexBasis: 84, flexDirection: 'row', justifyContent: 'space-around' },
  bar: { alignItems: 'center' },
  track: {
    width: 8,
    height: TRACK_HEIGHT,
    marginBottom: 6,
    borderRadius: 4,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  fill: { borderRadius: 4 },
  number: { lineHeight: 19 },
  label: { lineHeight: 17 },
  state: { minHeight: 52, paddingTop: 6, justifyContent: 'center' },
});
