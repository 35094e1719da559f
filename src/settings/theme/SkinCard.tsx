import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import type { WuxingSkin } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { SkinScene } from './SkinScene';

type SkinCardProps = { skin: WuxingSkin; chosen: boolean; onPress: () => void };

export function SkinCard({ skin, chosen, onPress }: SkinCardProps) {
  const { palette, t } = useSettings();
  return (
    <Touch
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: chosen ? skin.primary : palette.border },
      ]}
    >
      <View style={styles.scene}>
        <SkinScene skin={skin} />
        <View style={styles.swatches}>
          {skin.swatches.map((color) => (
            <View key={color} style={[styles.swatch, { backgroundColor: color }]} />
          ))}
        </View>
        <View style={[styles.pill, { backgroundColor: fillOf(skin.primary) }]}>
          <Text size="mark" weight="600" style={styles.onPrimary}>
            {t('主色')}
          </Text>
        </View>
      </View>
      <View style={styles.foot}>
        <View style={styles.words}>
          <Text weight="700">{t(skin.name)}</Text>
          <Text size="note" tone="sub">
            {t(skin.desc)}
          </Text>
        </View>
        <View
          style={[
            styles.mark,
            chosen
              ? { backgroundColor: skin.primary, borderColor: skin.primary }
              : { borderColor: palette.dim },
          ]}
        >
          {chosen && <Icon name="checkmark" size={13} color={WHITE} />}
        </View>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: 250,
    maxWidth: '100%',
    borderRadius: 20,
    borderWidth: 2,
    overflow: 'hidden',
  },
  scene: { height: 122 },
  swatches: { position: 'absolute', start: 12, bottom: 10, flexDirection: 'row', gap: 6 },
  swatch: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: WHITE,
    boxShadow: '0 1px 4px rgba(20, 10, 50, 0.2)',
  },
  pill: {
    position: 'absolute',
    end: 12,
    bottom: 10,
    paddingHorizontal: 9,
    paddingVertical: 2,
    borderRadius: 10,
  },
  onPrimary: { color: WHITE },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  words: { flex: 1 },
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
