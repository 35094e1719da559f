import { both, type Movement } from '../movement.ts';
import { HANGING, STANDING } from './stances.ts';

/** The opening: arms rise by themselves, then sink with the knees. */
const opening: Movement = {
  name: '太极拳 · 起势',
  seconds: 6,
  seenFrom: 46,
  still: 2.2,
  postures: [
    {
      at: 0,
      ...STANDING,
      arms: both({ ...HANGING, wrist: [19, -29, 8], fingers: [0, -1, 0.3], back: [0.3, 0.1, 1] }),
    },
    {
      at: 2.2,
      arms: both({ wrist: [15.5, 13, 42], elbow: [0.5, -1, 0], fingers: [0, -0.35, 1], back: [0, 1, 0.35] }),
    },
    {
      at: 4.2,
      pelvis: [0, 75, -4],
      arms: both({
        wrist: [15, -17, 25],
        elbow: [0.7, -0.4, -0.6],
        fingers: [0, 0.12, 1],
        back: [0, 1, -0.1],
      }),
    },
    { at: 4.7 },
  ],
};

export const TAIJI = { ex_taijiquan_01: opening };
