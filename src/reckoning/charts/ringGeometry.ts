/** Angles are degrees, clockwise from the top. */
const radians = (angle: number) => (angle * Math.PI) / 180;
const round = (value: number) => Math.round(value * 100) / 100;

export type RingPoint = { x: number; y: number };

export const polar = (centre: number, radius: number, angle: number): RingPoint => ({
  x: round(centre + radius * Math.sin(radians(angle))),
  y: round(centre - radius * Math.cos(radians(angle))),
});

const at = ({ x, y }: RingPoint) => `${x} ${y}`;

/** A piece of a ring, or of a disc where the inner radius is 0. */
export function sectorPath(centre: number, inner: number, outer: number, start: number, end: number): string {
  const large = end - start > 180 ? 1 : 0;
  const [from, to] = [start, end].map((angle) => at(polar(centre, outer, angle)));
  const arc = `M${from}A${outer} ${outer} 0 ${large} 1 ${to}`;
  if (inner === 0) return `${arc}L${centre} ${centre}Z`;
  const [back, close] = [end, start].map((angle) => at(polar(centre, inner, angle)));
  return `${arc}L${back}A${inner} ${inner} 0 ${large} 0 ${close}Z`;
}

/** How far a text at an angle is turned: in the lower half the other way round, so that nobody reads upside down. */
export function readable(angle: number): number {
  const turn = ((angle % 360) + 360) % 360;
  return turn > 91 && turn < 269 ? angle + 180 : angle;
}
