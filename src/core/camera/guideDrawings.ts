import { POSES } from '@/core/images/poses';

type Drawing = {
  lines: string;
  /** The part of the drawing's field that is shown: left, top, width, height. */
  part: readonly [number, number, number, number];
  /** How much of the frame's width it takes. */
  share: number;
};

const { face, palm } = POSES;

/** What is seen in the right place when the camera is held well. */
export const GUIDE_DRAWINGS = {
  tongue: {
    lines: [
      'M26 76C44 50 78 42 100 58C122 42 156 50 174 76C176 116 156 146 136 156M26 76C24 116 44 146 64 156',
      'M26 76C52 66 148 66 174 76',
      'M62 100C58 142 68 188 100 188C132 188 142 142 138 100C122 91 78 91 62 100Z',
      'M100 108V158',
    ].join(''),
    part: [20, 40, 160, 152],
    share: 0.74,
  },
  face: { lines: face.lines.join(''), part: [120, 40, 360, 446], share: 0.96 },
  eyes: {
    lines: [
      'M16 50C36 22 88 20 114 48C90 72 40 74 16 50Z',
      'M49 47A17 17 0 1 0 83 47A17 17 0 1 0 49 47',
      'M26 30C48 8 88 8 110 28',
      'M244 50C224 22 172 20 146 48C170 72 220 74 244 50Z',
      'M177 47A17 17 0 1 0 211 47A17 17 0 1 0 177 47',
      'M234 30C212 8 172 8 150 28',
    ].join(''),
    part: [10, 6, 240, 66],
    share: 0.86,
  },
  palm: { lines: palm.outline + palm.lines.join(''), part: [80, 10, 400, 600], share: 0.94 },
} satisfies Record<string, Drawing>;
