import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import type { TypeSize } from '@/core/theme/type';
import { tpl } from '@/i18n/tpl';

import type { ShopProduct } from '../shopApi';
import { formerPrice, money } from './money';

/** What a product costs, and what it cost before. */
export function Price({ product, size = 'heading' }: { product: ShopProduct; size?: TypeSize }) {
  const { t } = useSettings();
  const former = formerPrice(product);
  return (
    <View style={styles.price}>
      <Text size={size} weight="700" tone="primaryDeep">
        {money(product.price)}
      </Text>
      {former && (
        <Text
          size="note"
          tone="sub"
          aria-label={tpl(t, '原价 {price}', { price: former })}
          style={styles.former}
        >
          {former}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: 6 },
  former: { textDecorationLine: 'line-through' },
});
