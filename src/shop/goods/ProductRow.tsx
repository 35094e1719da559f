import { ScrollView, StyleSheet } from 'react-native';

import type { ShopProduct } from '../shopApi';
import { GoodsCard } from './GoodsCard';

/** Chosen products side by side, with why they were chosen. */
export const ProductRow = ({ products }: { products: readonly ShopProduct[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {products.map((product) => (
      <GoodsCard key={product.id} product={product} withReason style={styles.card} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 2 },
  card: { width: 168 },
});
