import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { Price } from '../parts/Price';
import { ProductCover } from '../parts/ProductCover';
import type { ShopProduct } from '../shopApi';

type GoodsCardProps = {
  product: ShopProduct;
  /** Says why it was chosen. */
  withReason?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function GoodsCard({ product, withReason, style }: GoodsCardProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { id, name, subtitle, cover, sales = 0, stock = 0, match_reasons: [reason] = [] } = product;
  return (
    <Touch
      onPress={router.to('/product-detail', { id })}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }, style]}
    >
      <ProductCover uri={cover} iconSize={40} style={styles.cover} />
      <View style={styles.words}>
        <Text size="body" weight="600">
          {name}
        </Text>
        {!!subtitle && (
          <Text size="note" tone="sub">
            {subtitle}
          </Text>
        )}
        {withReason && !!reason && (
          <Text size="mark" tone="primaryDeep" numberOfLines={2}>
            {reason}
          </Text>
        )}
        <View style={styles.end}>
          <Price product={product} />
          <Text size="mark" tone="sub" numberOfLines={2}>
            {`${t('已售')} ${sales} · ${t('库存')} ${stock}`}
          </Text>
        </View>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, borderWidth: 1, overflow: 'hidden' },
  cover: { aspectRatio: 1 },
  words: { flex: 1, padding: 12, gap: 2 },
  end: { flex: 1, justifyContent: 'flex-end', paddingTop: 4 },
});
