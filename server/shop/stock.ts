import { SERVICE, type RecordStore } from '../core/records';
import type { Product } from './catalogue';

const soldOf = (records: RecordStore) => records.of(SERVICE).one<Record<string, number>>('shop-sold');

/** How many of a product are left, and how many were sold. */
export function stockOf(records: RecordStore, { id, stock, soldBefore }: Product) {
  const sold = soldOf(records).read()?.[id] ?? 0;
  return { stock: Math.max(0, stock - sold), sales: soldBefore + sold };
}

/** Less than none puts things back. */
export function takeFromStock(
  records: RecordStore,
  lines: readonly { productId: string; quantity: number }[],
  times = 1,
) {
  const sold = { ...soldOf(records).read() };
  for (const { productId, quantity } of lines) {
    sold[productId] = (sold[productId] ?? 0) + times * quantity;
  }
  soldOf(records).write(sold);
}
