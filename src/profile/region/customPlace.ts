/** A position on one of the two axes, as it is typed. */
export type Angle = { direction: string; degrees: string; minutes: string };

const MOST_DEGREES = 179;
const MOST_MINUTES = 59;

/** A place of the user's own naming as a profile keeps it; undefined as long as something is missing or wrong. */
export function customPlace(name: string, longitude: Angle, latitude: Angle): string | undefined {
  const trimmed = name.trim();
  const isWhole = [longitude, latitude].every(
    ({ degrees, minutes }) => isWithin(degrees, MOST_DEGREES) && isWithin(minutes, MOST_MINUTES),
  );
  if (trimmed.length < 2 || trimmed.length > 10 || !isWhole) return undefined;
  return `${trimmed}（${written(longitude)}，${written(latitude)}）`;
}

const isWithin = (digits: string, most: number) => /^\d+$/.test(digits) && Number(digits) <= most;

const written = ({ direction, degrees, minutes }: Angle) =>
  `${direction}${Number(degrees)}°${Number(minutes)}′`;
