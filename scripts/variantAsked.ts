import type { BuildVariant } from '@/core/config/variant';

import editions from '../editions.json' with { type: 'json' };

/** The edition that VARIANT names; the mirror's where it names none. */
export function variantAsked(name = process.env.VARIANT || 'viroza'): BuildVariant {
  if (Object.hasOwn(editions, name)) return name as BuildVariant;
  console.error(`${name} is no edition: use ${Object.keys(editions).join(', ')}`);
  process.exit(2);
}
