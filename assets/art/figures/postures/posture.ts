import type { Point } from '../pen.ts';

/** A body without its head, in the field of a figure: the neck stands at 346, the hem fades out below 1000. */
export interface Posture {
  /** Lies behind the head's hair. */
  behind?: string;
  body: string;
  /** Where the hands hold something. */
  hands: Point;
}
