import { both, mirrored, type Movement, type Posture } from '../movement.ts';
import { CARRYING, HANGING, STANDING } from './stances.ts';

const AT_WAIST = {
  ...HANGING,
  wrist: [16.5, -17, 9],
  elbow: [0.5, 0, -1],
  fingers: [-0.25, 0, 1],
  back: [0, -1, 0],
} as const;

const pierce: Posture = {
  at: 0,
  hips: [0, 0, 12],
  spine: [0, 0, 48],
  head: [0, 0, 6],
  arms: { right: { wrist: [6, 10, 44], elbow: [0.3, -1, 0], fingers: [-0.1, 0.1, 1], back: [0, -1, 0.1] } },
};
const turnBack: Posture = { at: 0, hips: [0, 0, 0], spine: [0, 0, 0], head: [0, 0, 0], arms: both(AT_WAIST) };

const liver: Movement = {
  name: '嘘字诀',
  seconds: 6,
  seenFrom: -14,
  still: 1.6,
  postures: [
    { at: 0, ...STANDING, arms: both(AT_WAIST) },
    { ...pierce, at: 1.5 },
    { ...pierce, at: 2.1 },
    { ...turnBack, at: 3 },
    { ...mirrored(pierce), at: 4.5 },
    { ...mirrored(pierce), at: 5.1 },
  ],
};

const heart: Movement = {
  name: '呵字诀',
  seconds: 6,
  seenFrom: 30,
  still: 1.75,
  postures: [
    {
      at: 0,
      ...STANDING,
      pelvis: [0, 79, -2],
      arms: both({ ...CARRYING, wrist: [9, -22, 22], fingers: [-0.5, -0.1, 1] }),
    },
    {
      at: 1.6,
      pelvis: [0, 85.4, 0],
      arms: both({
        wrist: [9.5, 3, 15],
        elbow: [0.7, -1, 0],
        fingers: [-0.25, 1, 0.25],
        back: [0.2, -0.2, 1],
      }),
    },
    {
      at: 2.3,
      passing: true,
      arms: both({ wrist: [12, 9, 17], elbow: [1, 0.3, 0], fingers: [-0.9, 0, 0.3], back: [0, 1, 0.5] }),
    },
    {
      at: 2.9,
      passing: true,
      arms: both({ wrist: [7, 6, 18], elbow: [1, 0.3, 0.1], fingers: [-0.15, -1, 0], back: [-1, 0.1, 0] }),
    },
    {
      at: 4.3,
      pelvis: [0, 82, -1],
      arms: both({ wrist: [7, -10, 20], elbow: [1, 0, 0], fingers: [-0.1, -1, 0.1], back: [-1, 0, 0.1] }),
    },
    {
      at: 5.2,
      passing: true,
      pelvis: [0, 79.6, -2],
      arms: both({ wrist: [13, -20, 27], elbow: [1, 0, -0.2], fingers: [-0.7, -0.2, 1], back: [0, 0.4, -1] }),
    },
  ],
};

const spleen: Movement = {
  name: '呼字诀',
  seconds: 5,
  seenFrom: 34,
  still: 2.4,
  postures: [
    {
      at: 0,
      ...STANDING,
      arms: both({ ...CARRYING, wrist: [13.5, -18, 15], fingers: [-1, -0.1, 0.15], back: [0, 0, 1] }),
    },
    {
      at: 2.2,
      pelvis: [0, 79, -3],
      arms: both({ wrist: [18, -15, 30], elbow: [1, -0.2, 0], fingers: [-1, 0, 0.25], back: [0.2, 0, 1] }),
    },
    { at: 2.8 },
  ],
};

const lung: Movement = {
  name: '呬字诀',
  seconds: 6,
  seenFrom: 44,
  still: 4.3,
  postures: [
    { at: 0, ...STANDING, arms: both({ ...CARRYING, wrist: [12.5, -25, 17] }) },
    {
      at: 1.2,
      passing: true,
      arms: both({ wrist: [12, 3, 16], elbow: [1, -0.5, -0.2], fingers: [-1, 0, 0.2] }),
    },
    {
      at: 2.2,
      spine: [-7, 0, 0],
      head: [-4, 0, 0],
      arms: both({ wrist: [21, 8, 7], elbow: [0.2, -1, -0.4], fingers: [0, 1, 0.05], back: [1, 0, -0.1] }),
    },
    { at: 2.7 },
    {
      at: 4.1,
      pelvis: [0, 82, -2],
      spine: [3, 0, 0],
      head: [0, 0, 0],
      arms: both({ wrist: [14, 10, 43], elbow: [0.6, -1, 0], fingers: [0, 1, 0.15], back: [0, 0.1, -1] }),
    },
    { at: 4.7 },
  ],
};

const kidney: Movement = {
  name: '吹字诀',
  seconds: 6,
  seenFrom: 50,
  still: 4.4,
  postures: [
    {
      at: 0,
      ...STANDING,
      arms: both({
        ...CARRYING,
        wrist: [14, -8, 36],
        elbow: [1, -0.6, 0],
        fingers: [-0.1, 0, 1],
        back: [0, 1, 0],
      }),
    },
    {
      at: 1.1,
      passing: true,
      arms: both({ wrist: [58, 9, 2], elbow: [0, -1, -0.4], fingers: [1, 0.1, 0], back: [0, 0.8, 0.6] }),
    },
    {
      at: 1.8,
      passing: true,
      arms: both({
        wrist: [44, -13, -13],
        elbow: [0.4, -0.4, -1],
        fingers: [0.5, -0.8, -0.5],
        back: [0.6, 0, 1],
      }),
    },
    {
      at: 2.5,
      arms: both({ wrist: [14, -18, -13], elbow: [0.8, 0, -1], fingers: [-0.35, -1, 0], back: [0.1, 0, -1] }),
    },
    {
      at: 3.3,
      passing: true,
      pelvis: [0, 81, -2],
      arms: both({ wrist: [21, -28, -4], elbow: [0.8, 0, -1], fingers: [0, -1, 0.2], back: [1, 0, -0.4] }),
    },
    {
      at: 4.2,
      pelvis: [0, 76, -4],
      arms: both({ wrist: [15, -17, 25], elbow: [1, -0.1, -0.1], fingers: [-1, 0, 0.25], back: [0.1, 0, 1] }),
    },
    { at: 4.9 },
  ],
};

export const SIX_SOUNDS = {
  ex_liuzijue_01: liver,
  ex_liuzijue_02: heart,
  ex_liuzijue_03: spleen,
  ex_liuzijue_04: lung,
  ex_liuzijue_05: kidney,
};
