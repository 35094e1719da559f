import type { Fingers } from '../hand.ts';

const TUCKED = { out: 22, across: 62, bend: 40 };

export const FIST: Fingers = {
  thumb: TUCKED,
  rest: [
    [78, 95, 60, 0],
    [80, 95, 62, 0],
    [82, 95, 62, 0],
    [84, 95, 60, 0],
  ],
};

/** Thumb and index finger stretched, as if they held a bow. */
export const BOW: Fingers = {
  thumb: { out: 62, across: 6, bend: 0 },
  rest: [
    [0, 4, 2, 4],
    [62, 88, 40, 0],
    [68, 90, 42, 0],
    [72, 90, 42, 0],
  ],
};

/** Fingers bent as if they drew a string. */
export const STRING: Fingers = {
  thumb: { out: 26, across: 44, bend: 20 },
  rest: [
    [30, 78, 40, 0],
    [32, 80, 42, 0],
    [36, 82, 42, 0],
    [40, 84, 42, 0],
  ],
};

export const TIGER: Fingers = {
  thumb: { out: 58, across: 20, bend: 44 },
  rest: [
    [-4, 52, 40, 9],
    [-2, 54, 42, 1],
    [0, 54, 42, -7],
    [2, 54, 40, -16],
  ],
};

export const DEER: Fingers = {
  thumb: { out: 60, across: 8, bend: 0 },
  rest: [
    [0, 4, 2, 8],
    [66, 95, 50, 0],
    [68, 95, 50, 0],
    [0, 4, 2, -14],
  ],
};

export const BEAR: Fingers = {
  thumb: { out: 20, across: 52, bend: 34 },
  rest: [
    [56, 84, 46, 0],
    [58, 86, 46, 0],
    [60, 86, 46, 0],
    [62, 86, 46, 0],
  ],
};

/** All fingertips together, for a hand that hangs from its wrist. */
export const MONKEY: Fingers = {
  thumb: { out: 16, across: 50, bend: 10 },
  rest: [
    [46, 22, 10, -7],
    [48, 22, 10, 0],
    [48, 24, 10, 6],
    [48, 24, 10, 12],
  ],
};
