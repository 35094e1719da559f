import { fill, rimmed, stroke } from './pen.ts';
import type { Studio } from './studio.ts';

const CREASE = '#D39B7E';

/** One hand resting on the other. */
export const joined = (s: Studio): string =>
  fill('M-37 -8C-31 -27 -8 -31 15 -23C31 -17 36 0 25 12C8 28 -23 28 -35 15C-41 8 -41 0 -37 -8Z', s.skin) +
  fill('M37 -12C29 -28 4 -33 -15 -22C-25 -13 -22 2 -8 8C10 14 33 10 39 1C41 -4 40 -8 37 -12Z', s.skin) +
  stroke('M-13 -19C2 -25 20 -25 34 -12M-17 -11C0 -17 20 -15 38 -5M-15 -2C2 -7 20 -5 37 2', CREASE, 1.3);

/** Both palms open upwards like a bowl. */
export const cupped = (s: Studio): string =>
  fill(
    'M-52 -10C-48 14 -26 30 0 30C26 30 48 14 52 -10C44 -16 36 -12 30 -4C20 4 10 6 0 6C-10 6 -20 4 -30 -4C-36 -12 -44 -16 -52 -10Z',
    s.skin,
  ) +
  stroke(
    'M0 8V29M-14 8C-18 14 -20 20 -19 26M14 8C18 14 20 20 19 26M-27 1C-34 6 -37 12 -37 18M27 1C34 6 37 12 37 18',
    CREASE,
    1.2,
  );

/** Closed around something upright. */
export const grip = (s: Studio): string =>
  fill(
    'M-20 -12C-20 -24 -8 -27 4 -25C17 -23 22 -15 21 -4L20 12C18 24 6 27 -5 25C-16 23 -21 17 -21 6Z',
    s.skin,
  ) +
  stroke('M-20 -6C-8 -9 8 -9 20 -6M-20 5C-8 2 8 2 20 5M-18 15C-8 13 8 13 18 15', CREASE, 1.2) +
  rimmed('M-14 -22C-2 -30 12 -26 14 -18C14 -12 6 -11 -2 -14C-10 -16 -16 -17 -14 -22Z', s.skin, CREASE, 1);

/** One open palm. */
export const palm = (s: Studio): string =>
  fill(
    'M-34 -2C-38 12 -20 24 0 22C20 21 36 10 40 -8C41 -14 34 -14 28 -8C20 -1 10 0 0 -1C-10 -2 -14 -10 -22 -12C-30 -13 -33 -8 -34 -2Z',
    s.skin,
  ) + stroke('M6 0C14 6 22 6 34 -4M-2 6C10 12 22 10 32 4', CREASE, 1.2);
