import { judgedConstitution } from '../archive/inquiries';
import type { Area } from '../core/area';
import { PRODUCTS, searchProducts, type Product } from '../shop/products';

const USUAL = 20;

export default {
  'GET /products': ({ query: { q, limit } }) => ({
    products: (q ? searchProducts(q) : PRODUCTS)
      .slice(0, Number(limit) || USUAL)
      .map((product) => described(product, product.subtitle)),
  }),

  /** Those for the user's constitution come first. */
  'GET /recommend'(call) {
    const constitution = judgedConstitution(call.own) ?? '平和质';
    const suits = ({ suits }: Product) => suits.includes(constitution);
    return {
      products: [...PRODUCTS.filter(suits), ...PRODUCTS.filter((product) => !suits(product))]
        .slice(0, Number(call.query.topK) || USUAL)
        .map((product) => described(product, suits(product) ? `适合${constitution}` : product.subtitle)),
    };
  },
} satisfies Area;

const described = ({ id, name, subtitle, price }: Product, reason: string) => ({
  id,
  name,
  subtitle,
  cover: '',
  price,
  match_reasons: [reason],
});
