import type { ShopProduct } from '@/shop/shopApi';
import { HERE } from '../core/ownAddress';
import type { RecordStore } from '../core/records';
import { PRODUCTS, type Product } from './catalogue';
import { stockOf } from './stock';

export const coverOf = (productId: string) => `${HERE}/api/v1/assets/products/${productId}.webp`;

/** A product as the shop's screens and the conversation show it. */
export function onShelf(records: RecordStore, product: Product, reasons?: string[]): ShopProduct {
  const { id, name, subtitle, category, price, spec, uses, suits, elements, scenes } = product;
  return {
    id,
    name,
    subtitle,
    cover: coverOf(id),
    images: [coverOf(id)],
    price,
    original_price: product.originalPrice,
    ...stockOf(records, product),
    spec,
    description: product.description,
    usage_guide: product.usage,
    ingredients: product.ingredients,
    category,
    tags: [...uses],
    constitution_tags: [...suits],
    element_tags: [...elements],
    scene_tags: [...scenes],
    recommend_score: product.weight,
    yp_merchants: { name: product.merchant },
    match_reasons: reasons,
  };
}

/** The shop's parts with the number of things in each, in the order in which they first appear. */
export const categories = () =>
  [...Map.groupBy(PRODUCTS, ({ category }) => category)].map(([name, { length }]) => ({
    name,
    count: length,
  }));
