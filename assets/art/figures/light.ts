import { disc, fill } from './pen.ts';
import type { Studio } from './studio.ts';

/** Light around a thing. */
export const glow = (s: Studio, x: number, y: number, r: number, colour: string, strength = 0.8): string =>
  disc(x, y, r, s.radial([x, y], r, [0, '#FFFFFF', strength], [0.3, colour, strength * 0.7], [1, colour, 0]));

/** A light with four rays, as a far star has them. */
export function star(s: Studio, x: number, y: number, r: number): string {
  const reach = 1.7 * r;
  const rays = `M${x} ${y - reach}Q${x} ${y} ${x + reach} ${y}Q${x} ${y} ${x} ${y + reach}Q${x} ${y} ${x - reach} ${y}Q${x} ${y} ${x} ${y - reach}Z`;
  return glow(s, x, y, 2.6 * r, '#FFE9B0', 0.95) + fill(rays, '#FFFDF4');
}
