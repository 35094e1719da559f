import { Image, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { FIGURE_ZONES, type ZoneGroup } from '@/store/report/html/zones';

import { SENSING_ZONE_URI } from './sensingZones';

const GROUPS: Record<keyof typeof SENSING_ZONE_URI, ZoneGroup> = {
  tongueBottom: 'tongue-base',
  handBack: 'hand-back',
};

type ZoneChartProps = { picture: keyof typeof SENSING_ZONE_URI; caption: string };

/** Where the zones lie that a finding speaks of, by their numbers. */
export function ZoneChart({ picture, caption }: ZoneChartProps) {
  const { t } = useSettings();
  const zones = FIGURE_ZONES[GROUPS[picture]];
  return (
    <View style={styles.chart}>
      <View role="img" aria-label={t(caption)} style={[styles.frame, LEFT_TO_RIGHT]}>
        <Image source={{ uri: SENSING_ZONE_URI[picture] }} resizeMode="contain" style={styles.picture} />
        {zones.map(({ label, x, y }, index) => (
          <View key={label} style={[styles.mark, { left: `${x * 100}%`, top: `${y * 100}%` }]}>
            <Text size="mark" weight="700" style={styles.number}>
              {index + 1}
            </Text>
          </View>
        ))}
      </View>
      <Text size="detail" weight="600" style={styles.centred}>
        {t(caption)}
      </Text>
      <View>
        {zones.map(({ label }, index) => (
          <Text key={label} size="note" tone="sub">
            {`${index + 1} ${t(label)}`}
          </Text>
        ))}
      </View>
    </View>
  );
}

const MARK = 18;

const styles = StyleSheet.create({
  chart: { flex: 1, gap: 8 },
  frame: { aspectRatio: 1, borderRadius: 16, borderWidth: 1, borderColor: GOLD_LINE, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  mark: {
    position: 'absolute',
    width: MARK,
    height: MARK,
    marginLeft: -MARK / 2,
    marginTop: -MARK / 2,
    borderRadius: MARK / 2,
    borderWidth: 1.5,
    borderColor: PAINT.violet,
    backgroundColor: hexToRgba(WHITE, 0.9),
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { color: PAINT.violet, lineHeight: 14 },
  centred: { textAlign: 'center' },
});
