import type { ProductBlock } from '@/chat/conversation/chatMessage';
import { sellable, type Gate } from '../advice/gate';
import { PRODUCTS, type Product } from './catalogue';

/** Those that a search means, the best first. */
export const searchProducts = (query: string): Product[] =>
  PRODUCTS.map((product) => ({
    product,
    hits: matchedUses(product, query).length + Number(product.name.includes(query)),
  }))
    .filter(({ hits }) => hits > 0)
    .sort((a, b) => b.hits - a.hits)
    .map(({ product }) => product);

const matchedUses = ({ uses }: Product, text: string) => uses.filter((use) => text.includes(use));

/** What may stand beside an advice: only within one of its parts, and only where it is meant for the matter. */
export function productFor(
  question: string,
  { topic, kinds, gate }: { topic: string; kinds: readonly string[]; gate: Gate },
): ProductBlock | undefined {
  const meant = searchProducts(`${question} ${topic}`).filter(({ kind }) => kinds.includes(kind));
  const [product] = sellable(meant, gate);
  if (!product) return undefined;
  const term = encodeURIComponent(product.name);
  return {
    type: 'product',
    category: product.kind,
    name: product.name,
    reason: product.subtitle,
    links: [
      { platform: 'taobao', url: `https://s.taobao.com/search?q=${term}` },
      { platform: 'jd', url: `https://search.jd.com/Search?keyword=${term}` },
    ],
  };
}
