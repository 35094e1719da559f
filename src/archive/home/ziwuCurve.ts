type Period = { energy: number; current: boolean };

const SIDE = 6;
const EDGE = 8;
/** Below this the curve lies on its lowest line. */
const LEAST = 30;

/** The periods in their order, turned so that the present one stands in the middle. */
export function aroundNow<T extends Period>(periods: readonly T[]): T[] {
  const count = periods.length;
  const now = Math.max(
    0,
    periods.findIndex(({ current }) => current),
  );
  const middle = Math.floor(count / 2);
  return periods.map((_, place) => periods[(place + now - middle + count) % count]);
}

/** The points of the day's energy in a field of this size, and the one of the present double-hour. */
export function ziwuPoints(periods: readonly Period[], width: number, height: number) {
  const turned = aroundNow(periods);
  const points = turned.map(({ energy }, place) => {
    const share = turned.length > 1 ? place / (turned.length - 1) : 0.5;
    const strength = (Math.min(100, Math.max(LEAST, energy)) - LEAST) / (100 - LEAST);
    return { x: SIDE + share * (width - 2 * SIDE), y: height - EDGE - strength * (height - 2 * EDGE) };
  });
  return { points, now: points.at(Math.floor(points.length / 2)) ?? { x: width / 2, y: height / 2 } };
}
