import { GOLD, type Cloth } from './cloth.ts';
import { stroke, through, type Line, type Point } from './pen.ts';

type Stop = readonly [offset: number, colour: string, opacity?: number];

const stops = (list: readonly Stop[]) =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

/** What the parts of one picture are drawn with. Each paint is named by the address under which it is used. */
export function studio(cloth: Cloth) {
  const defs: string[] = [];
  const keep = (build: (id: string) => string) => {
    // A mask is built from a paint of its own, which takes the next place.
    const place = defs.push('') - 1;
    defs[place] = build(`id="p${place}"`);
    return `url(#p${place})`;
  };
  const linear = ([x1, y1]: Point, [x2, y2]: Point, ...list: Stop[]) =>
    keep(
      (id) =>
        `<linearGradient ${id} gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`,
    );
  return {
    cloth,
    linear,
    /** Down from one height to another. */
    down: (from: number, to: number, ...list: Stop[]) => linear([0, from], [0, to], ...list),
    /** From one side to the other. */
    across: (from: number, to: number, ...list: Stop[]) => linear([from, 0], [to, 0], ...list),
    radial: ([x, y]: Point, r: number, ...list: Stop[]) =>
      keep(
        (id) =>
          `<radialGradient ${id} gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}">${stops(list)}</radialGradient>`,
      ),
    clip: (path: string) => keep((id) => `<clipPath ${id}><path d="${path}"/></clipPath>`),
    blur: (by: number) =>
      keep(
        (id) =>
          `<filter ${id} x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${by}"/></filter>`,
      ),
    /** Lets a drawing fade out between two heights. */
    fade: (from: number, to: number) =>
      keep(
        (id) =>
          `<mask ${id} maskUnits="userSpaceOnUse" x="-400" y="-100" width="800" height="1300"><rect x="-400" y="-100" width="800" height="1300" fill="${linear([0, from], [0, to], [0, '#fff'], [1, '#000'])}"/></mask>`,
      ),
    gold: linear([-220, 100], [220, 1000], [0, GOLD.light], [0.45, GOLD.mid], [1, GOLD.deep]),
    skin: linear([0, -24], [0, 30], [0, '#FFF3E8'], [0.55, '#FADFCB'], [1, '#EDBFA2']),
    defs: () => `<defs>${defs.join('')}</defs>`,
  };
}
export type Studio = ReturnType<typeof studio>;

/** A thin gold line. */
export const edge = (s: Studio, line: Line, width = 2.2): string => stroke(through(line), s.gold, width);
