import { StyleSheet } from 'react-native';

import { SideRow } from '@/core/screen/lists/SideRow';

import type { ShopProduct } from '../shopApi';
import { GoodsCard } from './GoodsCard';

/** Chosen products side by side, with why they were chosen. */
export const ProductRow = ({ products }: { products: readonly ShopProduct[] }) => (
  <SideRow contentContainerStyle={styles.row}>
    {products.map((product) => (
      <GoodsCard key={product.id} product={product} withReason style={styles.card} />
    ))}
  </SideRow>
);

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 2 },
  card: { width: 168 },
});
