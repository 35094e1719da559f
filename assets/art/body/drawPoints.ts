import sharp, { type Sharp } from 'sharp';

import { porcelain, VIEWS, type ViewName } from './bareViews.ts';
import type { Point, Spot } from './points.ts';
import { picture, svg } from './picture.ts';
import { touch } from './surfaces.ts';
import { between, inside } from './space.ts';

const SIZE = 640;

const LIGHTS = `<defs>
<radialGradient id="glow"><stop offset="0" stop-color="#FFE9B0" stop-opacity=".95"/><stop offset=".35" stop-color="#FFD98A" stop-opacity=".5"/><stop offset="1" stop-color="#FFD98A" stop-opacity="0"/></radialGradient>
<radialGradient id="gold" cx=".4" cy=".35" r=".75"><stop offset="0" stop-color="#FFFDF4"/><stop offset=".45" stop-color="#FFE39A"/><stop offset="1" stop-color="#E0A437"/></radialGradient>
</defs>`;

const bodies = new Map<ViewName, Promise<Buffer>>();

/** Points on the same part of the body share its picture. */
function body(name: ViewName): Promise<Buffer> {
  const drawn =
    bodies.get(name) ??
    picture([porcelain(VIEWS[name].limbs)], VIEWS[name], SIZE)
      .png()
      .toBuffer();
  bodies.set(name, drawn);
  return drawn;
}

/** A line between two spots bends with the body. */
const alongSkin = (way: readonly Spot[]): Spot[] =>
  way.flatMap(([at, from], i): Spot[] => {
    const next = way[i + 1];
    if (!next) return [[at, from]];
    return [0, 0.25, 0.5, 0.75].map((part) => [between(at, next[0], part), between(from, next[1], part)]);
  });

export async function drawPoint({ view: name, at, ways = [] }: Point): Promise<Sharp> {
  const view = VIEWS[name];
  const seen = ([place, from]: Spot) => {
    const [x, y] = inside(view.eye, touch(view.limbs, place, from));
    return [(0.5 + x / view.width) * SIZE, (0.5 - y / view.width) * SIZE] as const;
  };
  const lines = ways.map((way) => alongSkin(way).map(seen));
  const steps = ways.flat().map(seen);
  const points = at.map(seen);
  // Lights that stand close together are smaller.
  const gaps = points.flatMap(([x, y], i) => points.slice(0, i).map((p) => Math.hypot(p[0] - x, p[1] - y)));
  const r = Math.min(23, ...gaps.map((gap) => gap / 2.9));
  const discs = (of: readonly (readonly [number, number])[], radius: number) =>
    of
      .map(([x, y]) => `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${radius.toFixed(1)}"/>`)
      .join('');
  const marks = `${LIGHTS}
<g fill="none" stroke="#5B45B5" stroke-width="2.2" stroke-linecap="round" stroke-opacity=".8" stroke-dasharray="1 7">
${lines.map((line) => `<path d="M${line.map((p) => p.join(' ')).join('L')}"/>`).join('')}</g>
<g fill="#fff" stroke="#5B45B5" stroke-width="2">${discs(steps, 4.4)}</g>
<g fill="url(#glow)">${discs(points, r * 2.7)}</g>
<g fill="none" stroke="#4A35A8" stroke-width="2.6">${discs(points, r)}</g>
<g fill="url(#gold)" stroke="#4A35A8" stroke-width="3">${discs(points, r * 0.56)}</g>`;
  return sharp(await body(name)).composite([{ input: svg(SIZE, marks) }]);
}
