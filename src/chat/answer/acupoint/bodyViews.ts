/** One closed outline and a few strokes within it, in a square of 200. */
type BodyView = { outline: string; details: string };

export const ACUPOINT_BODY_VIEWS = {
  head: {
    outline: 'M100 18C138 18 158 52 158 94C158 126 134 178 100 178C66 178 42 126 42 94C42 52 62 18 100 18Z',
    details:
      'M42 88C28 86 28 112 42 110M158 88C172 86 172 112 158 110M72 82Q84 76 96 82M104 82Q116 76 128 82M100 88V116M84 138Q100 146 116 138M84 172V196M116 172V196',
  },
  torso: {
    outline:
      'M76 18H124C126 38 160 40 168 62C172 84 160 100 160 120C160 146 150 168 142 194H58C50 168 40 146 40 120C40 100 28 84 32 62C40 40 74 38 76 18Z',
    details: 'M100 22V190M40 62H160M48 128H152M60 176H140',
  },
  limb: {
    outline:
      'M84 10Q102 4 120 10C124 32 128 48 128 70C128 112 118 150 116 196H84C82 150 72 112 72 70C72 48 78 32 84 10Z',
    details: 'M73 70H127M77 132H123M100 12V192',
  },
  foot: {
    outline:
      'M100 12C132 12 150 40 150 70C150 84 142 94 142 106C142 126 140 194 100 194C60 194 58 126 58 106C58 94 50 84 50 70C50 40 68 12 100 12Z',
    details: 'M60 44Q100 56 140 44M72 166Q100 180 128 166M100 60V150',
  },
} satisfies Record<string, BodyView>;

export const bodyViewOf = (view: string): BodyView =>
  Object.hasOwn(ACUPOINT_BODY_VIEWS, view)
    ? ACUPOINT_BODY_VIEWS[view as keyof typeof ACUPOINT_BODY_VIEWS]
    : ACUPOINT_BODY_VIEWS.limb;

type Coordinate = number | string | undefined;

/** Where a point lies in the square of 200; the middle, where its place is unknown. */
export function placeOnView(point?: { x?: Coordinate; y?: Coordinate } | null) {
  const { x, y } = point ?? {};
  return { x: 16 + 168 * fractionOf(x), y: 10 + 180 * fractionOf(y) };
}

function fractionOf(value: Coordinate): number {
  const fraction = Number(value);
  return Number.isFinite(fraction) ? Math.min(1, Math.max(0, fraction)) : 0.5;
}
