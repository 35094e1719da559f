import type { ProductBlock } from '@/chat/conversation/chatMessage';
import type { Advised, Gate } from '../advice/gate';
import { unfitOf } from '../person/person';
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

/** By what a product is made of and what it does, not by what it is called alone. */
const wordsOfProduct = ({ name, kind, ingredients }: Product): string =>
  [name, kind === 'diet' && ingredients.split('。')[0], /泡脚|热/.test(name) && '热敷']
    .filter(Boolean)
    .join('；');

const WARNS = /(?<![^。！])[^。！]*(?:请勿|不用|别用|停一停|慎用|不宜)[^。！]*/g;

/** "孕妇请勿饮用" stands on the goods themselves. */
const warnsOf = ({ usage, description, ingredients }: Product): readonly string[] =>
  unfitOf({}, `${usage}。${description}。${ingredients}`.match(WARNS) ?? []).grounds;

/** Goods that somebody can use, by what is in them and by what they warn of. */
export const sellable = (products: readonly Product[], gate: Gate): Advised<Product>[] =>
  gate.fitting(products, wordsOfProduct, warnsOf);
