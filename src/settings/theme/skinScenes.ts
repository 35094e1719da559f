import type { SkinKey } from '@/core/theme/skins';

type Scene = {
  /** The light: sun or moon. */
  disc: { cx: number; cy: number; r: number };
  /** From far to near; each fades out downwards. */
  shapes: readonly { d: string; opacity: number; transform?: string }[];
  /** Gold hairlines. */
  lines: readonly string[];
};

/** The part of the drawing that every card shows. */
export const SCENE_VIEW = '0 26 320 110';

const LEAF = 'M0 0 C14 -15 42 -15 60 0 C42 11 14 12 0 0Z';
const leaf = (x: number, y: number, angle: number, scale: number, opacity: number) => ({
  d: LEAF,
  opacity,
  transform: `translate(${x} ${y}) rotate(${angle}) scale(${scale})`,
});

/** A small landscape for each skin: light from the east, and what each element is in nature. */
export const SKIN_SCENES: Record<SkinKey, Scene> = {
  brand: {
    disc: { cx: 236, cy: 62, r: 24 },
    shapes: [
      {
        d: 'M0 104 C38 84 70 92 104 98 C142 104 168 74 212 84 C252 92 286 76 320 86 V150 H0Z',
        opacity: 0.34,
      },
      { d: 'M0 128 C52 108 96 122 150 116 C208 110 262 126 320 110 V150 H0Z', opacity: 0.6 },
    ],
    lines: [
      'M14 62 C52 50 84 66 122 56 C152 48 176 58 204 52',
      'M44 76 C78 68 104 80 138 72 C158 68 172 72 188 70',
    ],
  },
  wood: {
    disc: { cx: 84, cy: 60, r: 20 },
    shapes: [
      leaf(150, 128, -58, 0.8, 0.3),
      leaf(176, 112, -12, 1, 0.4),
      leaf(196, 92, -66, 1.05, 0.5),
      leaf(220, 76, -4, 1.1, 0.62),
      leaf(238, 56, -58, 0.9, 0.72),
    ],
    lines: ['M120 150 C160 128 204 94 250 42'],
  },
  fire: {
    disc: { cx: 160, cy: 98, r: 34 },
    shapes: [
      { d: 'M0 112 C60 96 118 106 160 104 C214 102 266 94 320 108 V150 H0Z', opacity: 0.44 },
      { d: 'M0 132 C70 118 130 130 190 122 C240 116 284 126 320 122 V150 H0Z', opacity: 0.66 },
    ],
    lines: [
      'M105.3 110A56 56 0 1 1 214.7 110',
      'M82.9 110A78 78 0 1 1 237.1 110',
      'M58.7 110A102 102 0 1 1 261.3 110',
    ],
  },
  earth: {
    disc: { cx: 70, cy: 56, r: 18 },
    shapes: [
      { d: 'M0 96 C60 66 116 70 170 84 C226 98 274 76 320 66 V150 H0Z', opacity: 0.28 },
      { d: 'M0 112 C70 84 130 96 190 104 C244 112 288 98 320 88 V150 H0Z', opacity: 0.42 },
      { d: 'M0 130 C80 106 150 120 214 124 C262 128 296 118 320 112 V150 H0Z', opacity: 0.62 },
    ],
    lines: [
      'M0 96 C60 66 116 70 170 84 C226 98 274 76 320 66',
      'M0 112 C70 84 130 96 190 104 C244 112 288 98 320 88',
      'M0 130 C80 106 150 120 214 124 C262 128 296 118 320 112',
    ],
  },
  metal: {
    disc: { cx: 214, cy: 66, r: 28 },
    shapes: [
      { d: 'M0 116 L58 74 L88 94 L126 62 L190 116 Z', opacity: 0.34 },
      { d: 'M0 116 H320 V150 H0Z', opacity: 0.3 },
    ],
    lines: ['M0 116 H320', 'M186 126 H242', 'M196 134 H232', 'M206 142 H222'],
  },
  water: {
    disc: { cx: 98, cy: 56, r: 19 },
    shapes: [
      { d: 'M0 92 C40 76 72 76 108 90 C146 104 178 104 214 88 C250 74 284 76 320 88 V150 H0Z', opacity: 0.3 },
      {
        d: 'M0 108 C34 120 74 120 112 106 C150 92 186 94 222 108 C258 120 290 118 320 106 V150 H0Z',
        opacity: 0.44,
      },
      {
        d: 'M0 130 C44 116 82 118 122 130 C164 142 202 138 240 126 C272 116 298 120 320 128 V150 H0Z',
        opacity: 0.66,
      },
    ],
    lines: [
      'M0 92 C40 76 72 76 108 90 C146 104 178 104 214 88 C250 74 284 76 320 88',
      'M0 108 C34 120 74 120 112 106 C150 92 186 94 222 108 C258 120 290 118 320 106',
    ],
  },
};
