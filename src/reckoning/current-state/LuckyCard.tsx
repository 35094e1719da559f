import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { listed } from '@/i18n/joined';
import type { LuckyAttribute } from '@/reckoning/luck/luckToday';

import { colorFromName } from './luckyColors';

/** What goes well with the day. */
export function LuckyCard({ attributes }: { attributes: readonly LuckyAttribute[] }) {
  const { t } = useSettings();
  return (
    <Plaque style={styles.grid}>
      {attributes.map((attribute) => (
        <View key={attribute.key} style={styles.cell}>
          <LuckyIcon attr={attribute} />
          <Text size="detail" weight="600" numberOfLines={2} style={styles.value}>
            {attribute.key === 'number' ? listed(t, attribute.value.split('、')) : t(attribute.value)}
          </Text>
          <Text size="mark" tone="sub" numberOfLines={1}>
            {t(attribute.caption)}
          </Text>
        </View>
      ))}
    </Plaque>
  );
}

const ICONS: Readonly<Record<string, { name: IconName; color: string }>> = {
  food: { name: 'restaurant', color: PAINT.coral },
  plant: { name: 'leaf', color: PAINT.malachite },
  time: { name: 'time', color: PAINT.amethyst },
  star: { name: 'star', color: PAINT.saffron },
};

function LuckyIcon({ attr: { key, value } }: { attr: LuckyAttribute }) {
  const { palette } = useSettings();
  if (key === 'color')
    return <Frame drawing={<View style={[styles.disc, { backgroundColor: colorFromName(value) }]} />} />;
  if (key === 'accessory') return <Frame drawing={<Gem />} />;
  if (key === 'number') {
    const number = value.replace(/\D/g, '').slice(0, 2) || value.slice(0, 2);
    return (
      <Frame
        drawing={
          <View style={[styles.disc, styles.ring, { borderColor: palette.primary }]}>
            <Text size="mark" weight="700" tone="primaryDeep" style={styles.number}>
              {number}
            </Text>
          </View>
        }
      />
    );
  }
  const { name, color } = ICONS[key] ?? { name: 'compass', color: PAINT.amethyst };
  return <Frame drawing={<Icon name={name} size={24} color={color} />} />;
}

const Frame = ({ drawing }: { drawing: React.ReactNode }) => (
  <View aria-hidden style={styles.frame}>
    {drawing}
  </View>
);

const Gem = () => (
  <Svg width={30} height={30}>
    <Polygon points="15,2 27,15 15,28 3,15" fill="#8F6DF2" opacity={0.92} />
    <Polygon points="15,6 23,15 15,24 7,15" fill="#C3AEFA" />
  </Svg>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 0, rowGap: 14, paddingHorizontal: 8 },
  cell: { width: '25%', alignItems: 'center', gap: 2, paddingHorizontal: 2 },
  frame: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 2.5 },
  number: { lineHeight: 16 },
  value: { textAlign: 'center' },
});
