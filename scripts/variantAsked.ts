import type { BuildVariant } from '@/core/config/variant';

import editions from '../editions.json' with { type: 'json' };

/** The edition that VARIANT names; the mirror's where it names none. */
export function variantAsked(name = process.env.VARIANT || 'viroza'): BuildVariant {
  if (Object.hasOwn(editions, name)) return name as BuildVariant;
  console.error(`${name} is no edition: use ${Object.keys(editions).join(', ')}`);
  process.exit(2);
}

/** All that a service gives to people as it is told: its own edition, and the mirror's where that has an address. */
export const variantsAsked = (): BuildVariant[] => [
  ...new Set([variantAsked(), ...(process.env.MIRROR_URL ? (['viroza'] as const) : [])]),
];
