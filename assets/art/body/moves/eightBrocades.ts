import { both, mirrored, type Movement, type Posture } from '../movement.ts';
import { BOW, STRING } from './hands.ts';
import { CARRYING, HANGING, PRESSING, RIDING, STANDING } from './stances.ts';

const OVERHEAD = {
  ...HANGING,
  wrist: [11, 63, 3],
  elbow: [1, 0, -0.2],
  fingers: [-1, 0.06, 0],
  back: [0, -1, 0.05],
} as const;

/** Both palms hold up the sky. */
const holdUp: Movement = {
  name: '两手托天理三焦',
  seconds: 6,
  seenFrom: 12,
  still: 3,
  postures: [
    { at: 0, ...STANDING, pelvis: [0, 83, 0], arms: both({ ...CARRYING, wrist: [10.5, -26, 16] }) },
    {
      at: 1.2,
      pelvis: [0, 85.4, 0],
      passing: true,
      arms: both({ wrist: [10.5, 3, 16], elbow: [1, -0.4, -0.2], back: [0, -0.7, 0.7] }),
    },
    {
      at: 1.6,
      passing: true,
      arms: both({ wrist: [10.5, 12, 18], elbow: [1, -0.2, 0], back: [0, 0.6, 0.8] }),
    },
    { at: 2, passing: true, arms: both({ wrist: [11, 30, 19], elbow: [1, 0, 0], back: [0, 0.3, -1] }) },
    { at: 2.7, head: [-22, 0, 0], arms: both(OVERHEAD) },
    { at: 3.6, head: [0, 0, 0] },
    {
      at: 4.5,
      passing: true,
      arms: both({ wrist: [52, 24, 4], elbow: [0, -1, -0.4], fingers: [1, 0.35, 0], back: [0, 1, -0.2] }),
    },
    {
      at: 5.2,
      pelvis: [0, 83.6, 0],
      passing: true,
      arms: both({
        wrist: [32, -16, 10],
        elbow: [0.6, -0.4, -0.8],
        fingers: [0.6, -1, 0.4],
        back: [0.9, 0.3, -0.4],
      }),
    },
  ],
};

const CROSSED = {
  ...HANGING,
  wrist: [-2, 6, 21],
  elbow: [1, -0.6, 0],
  fingers: [-0.7, 0.75, 0.1],
  back: [0.3, 0, 1],
} as const;

const shoot: Posture = {
  at: 0,
  head: [0, 0, 62],
  spine: [0, 0, 8],
  arms: {
    left: { wrist: [60, 13, 4], elbow: [0, -1, -0.3], fingers: [0.25, 1, 0], back: [-1, 0.25, 0], hand: BOW },
    right: {
      wrist: [19, 13, 12],
      elbow: [1, 0.1, -0.2],
      fingers: [-1, 0.05, 0.2],
      back: [0.15, 0.25, 1],
      hand: STRING,
    },
  },
};

/** Draw the bow to both sides as if to shoot an eagle. */
const drawBow: Movement = {
  name: '左右开弓似射雕',
  seconds: 6,
  seenFrom: 0,
  still: 1.7,
  postures: [
    { at: 0, ...RIDING, arms: { left: { ...CROSSED, wrist: [-2, 6, 24] }, right: CROSSED } },
    { ...shoot, at: 1.3 },
    { ...shoot, at: 2.1 },
    {
      at: 3,
      head: [0, 0, 0],
      spine: [0, 0, 0],
      arms: { left: CROSSED, right: { ...CROSSED, wrist: [-2, 6, 24] } },
    },
    { ...mirrored(shoot), at: 4.3 },
    { ...mirrored(shoot), at: 5.1 },
  ],
};

const lift: Posture = {
  at: 0,
  pelvis: [0, 85.6, 0],
  spine: [0, -3, 0],
  arms: {
    left: { ...OVERHEAD, wrist: [12, 62, 0] },
    right: { ...PRESSING, wrist: [24, -27, 6], elbow: [1, 0, -0.6], fingers: [-0.25, 0, 1], back: [0, 1, 0] },
  },
};

/** Raise one hand alone for spleen and stomach. */
const raiseOne: Movement = {
  name: '调理脾胃须单举',
  seconds: 6,
  seenFrom: 8,
  still: 1.9,
  postures: [
    { at: 0, ...STANDING, pelvis: [0, 82.6, 0], arms: both(CARRYING) },
    {
      at: 0.75,
      passing: true,
      pelvis: [0, 84.6, 0],
      arms: {
        left: { wrist: [10, 18, 19], elbow: [1, -0.4, 0], back: [0, 0.1, 1] },
        right: { ...PRESSING, wrist: [18, -22, 14] },
      },
    },
    { ...lift, at: 1.6 },
    { ...lift, at: 2.2 },
    { at: 3, pelvis: [0, 82.6, 0], spine: [0, 0, 0], arms: both(CARRYING) },
    {
      at: 3.75,
      passing: true,
      pelvis: [0, 84.6, 0],
      arms: {
        right: { wrist: [10, 18, 19], elbow: [1, -0.4, 0], back: [0, 0.1, 1] },
        left: { ...PRESSING, wrist: [18, -22, 14] },
      },
    },
    { ...mirrored(lift), at: 4.6 },
    { ...mirrored(lift), at: 5.2 },
  ],
};

const ON_THIGH = {
  ...HANGING,
  from: 'room',
  wrist: [25, 61, 19],
  elbow: [1, 0.3, -0.4],
  fingers: [0.1, -0.3, 1],
  back: [0.3, 1, 0.25],
} as const;

/** Sway the head and swing the tail to put out the heart's fire. */
const sway: Movement = {
  name: '摇头摆尾去心火',
  seconds: 6,
  seenFrom: 0,
  still: 1.7,
  postures: [
    { at: 0, ...RIDING, arms: both(ON_THIGH) },
    {
      at: 1.2,
      passing: true,
      pelvis: [3, 61, -3],
      hips: [12, -6, 0],
      spine: [10, -24, -6],
      head: [4, -8, 0],
    },
    { at: 2.1, passing: true, pelvis: [3, 60, -6], hips: [26, -5, 4], spine: [38, -16, 0], head: [8, -6, 8] },
    { at: 3, passing: true, pelvis: [0, 60, -8], hips: [30, 0, 0], spine: [44, 0, 0], head: [8, 0, 0] },
    { at: 3.9, passing: true, pelvis: [-3, 60, -6], hips: [26, 5, -4], spine: [38, 16, 0], head: [8, 6, -8] },
    { at: 4.8, passing: true, pelvis: [-3, 61, -3], hips: [12, 6, 0], spine: [10, 24, 6], head: [-8, 6, 8] },
  ],
};

/** Both hands reach for the feet to strengthen kidneys and loins. */
const reachFeet: Movement = {
  name: '两手攀足固肾腰',
  seconds: 6,
  seenFrom: 58,
  still: 3.15,
  postures: [
    {
      at: 0,
      ...STANDING,
      arms: both({ ...OVERHEAD, wrist: [14, 61, 2], fingers: [-0.05, 1, 0.05], back: [0, 0, -1] }),
    },
    {
      at: 0.9,
      passing: true,
      arms: both({ wrist: [12, 8, 17], elbow: [1, -0.3, 0], fingers: [-1, 0, 0.2], back: [0, 1, 0] }),
    },
    {
      at: 1.7,
      passing: true,
      arms: both({
        wrist: [14, -18, -12],
        elbow: [0.7, 0, -1],
        fingers: [-0.3, -1, -0.1],
        back: [0.1, 0, -1],
      }),
    },
    {
      at: 3,
      pelvis: [0, 84.6, -9],
      hips: [52, 0, 0],
      spine: [56, 0, 0],
      head: [-12, 0, 0],
      arms: both({
        from: 'room',
        wrist: [13, 27, 7],
        elbow: [1, 0, -0.6],
        fingers: [0, -1, 0.35],
        back: [0.8, 0.2, 0.6],
      }),
    },
    { at: 3.6, arms: both({ wrist: [12.5, 24, 10] }) },
    {
      at: 4.7,
      passing: true,
      pelvis: [0, 85, -4],
      hips: [26, 0, 0],
      spine: [24, 0, 0],
      head: [-14, 0, 0],
      arms: both({
        from: 'chest',
        wrist: [14, 52, 22],
        elbow: [1, 0, 0],
        fingers: [0, 1, 0.2],
        back: [0, 0.2, -1],
      }),
    },
  ],
};

export const EIGHT_BROCADES = {
  ex_baduanjin_01: holdUp,
  ex_baduanjin_02: drawBow,
  ex_baduanjin_03: raiseOne,
  ex_baduanjin_05: sway,
  ex_baduanjin_06: reachFeet,
};
