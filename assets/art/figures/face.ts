import { INK } from './cloth.ts';
import { hairPaint, strands } from './hair.ts';
import { between, both, brush, fill, points, shape, stroke, type Line } from './pen.ts';
import type { Studio } from './studio.ts';

export interface Face {
  /** From a slender jaw, 0, to a broad one, 1. */
  jaw?: number;
  /** A man's brows are heavier and his lashes plain. */
  isMan?: boolean;
  isGrey?: boolean;
  beard?: keyof typeof BEARDS;
  /** The colour of a small sign between the brows. */
  mark?: string;
}

const contour = (jaw: number) => {
  const [cheek, chin, tip] = [38 + 5 * jaw, 20 + 8 * jaw, 8 + 6 * jaw];
  return `M-47 -8C-48 14 ${-cheek} 34 ${-chin} 50C${-tip} ${61 + jaw} ${tip} ${61 + jaw} ${chin} 50C${cheek} 34 48 14 47 -8C47 -44 30 -62 0 -62C-30 -62 -47 -44 -47 -8Z`;
};

const WOMAN = {
  brow: {
    line: points('9 -13.5, 20 -18.5, 37 -13') as Line,
    width: 3,
  },
  lash: {
    line: points('9.5 3, 17 8.4, 27 8.8, 36 3.4, 41 -1') as Line,
    width: 3.5,
  },
  blush: 0.42,
  lips: '#D2605C',
};
const MAN: typeof WOMAN = {
  brow: {
    line: points('8 -11, 22 -16, 39.5 -12.5'),
    width: 4.4,
  },
  lash: {
    line: points('10 3.6, 18 8.6, 28 8.6, 37.5 3.2'),
    width: 3,
  },
  blush: 0.18,
  lips: '#C27A6C',
};

/** A calm face with closed eyes. Its middle is at the root of the nose, its chin 58 below. */
export function face(s: Studio, { jaw = 0, isMan, isGrey, beard, mark }: Face): string {
  const { brow, lash, blush, lips } = isMan ? MAN : WOMAN;
  const outline = contour(jaw);
  const soft = s.blur(5);
  const skin = s.radial([-14, -16], 92, [0, '#FFF8F1'], [0.5, '#FDEADB'], [0.82, '#F4CFB7'], [1, '#DDA98C']);
  const eyes = both(
    (own, side) =>
      `<ellipse cx="${27 * side}" cy="21" rx="13" ry="8" fill="#F08E7C" opacity="${blush}" filter="${soft}"/>` +
      fill(brush(own(brow.line), brow.width, 0.4), isGrey ? '#B4B3C8' : '#4A3564', 0.88) +
      fill(brush(own(lash.line), lash.width, 0.55), INK) +
      fill(brush(own(points('12 0, 22 -4.5, 35 -1.5')), 1.1), '#B77F70', 0.6),
  );
  return `<ellipse cx="-47" cy="4" rx="7" ry="12" fill="#F3CCB3"/><ellipse cx="47" cy="4" rx="7" ry="12" fill="#E8B99C"/>
${fill(outline, skin)}<g clip-path="${s.clip(outline)}" filter="${soft}">
${fill('M52 -50C36 -20 44 30 14 64L70 70V-50Z', '#D99C86', 0.26)}${fill('M-50 -36C-30 -52 30 -52 50 -36V-70H-50Z', '#7E5A7A', 0.32)}</g>
${eyes}${stroke('M3 10C5 18 7 24 2.5 26.5', '#C98A70', 1.5, 0.7)}
${fill('M-10.5 37.4C-6.5 36 -2.5 35.2 0 36.6C2.5 35.2 6.5 36 10.5 37.4C7 44 -7 44 -10.5 37.4Z', lips)}${stroke('M-12 36.6C-7 40.4 7 40.4 12 36.6', '#8E3F48', 1.1, 0.7)}
${mark ? fill('M0 -37C3.6 -32 3.8 -27 0 -23C-3.8 -27 -3.6 -32 0 -37Z', mark) : ''}${beard ? BEARDS[beard](s, isGrey) : ''}`;
}

const moustache = (s: Studio, width: number, reach: number, isGrey?: boolean) =>
  both((own) =>
    fill(
      brush(
        own([
          [1, 31.5],
          [-9, 33],
          [-18, 39],
          [-22, reach],
        ]),
        width,
        0.33,
      ),
      hairPaint(s, isGrey),
    ),
  );

/** Covers the jaw from the temples down; `cheek` leads back around the mouth. */
function fullBeard(s: Studio, jaw: Line, cheek: Line, isGrey?: boolean): string {
  const paint = hairPaint(s, isGrey);
  return both((own) => fill(shape(own(jaw), own(cheek)), paint)) + moustache(s, 6, 51, isGrey);
}

const BEARDS = {
  /** A scholar's: three thin locks. */
  fine: (s: Studio, isGrey?: boolean) =>
    moustache(s, 2.8, 48, isGrey) +
    fill(brush(points('0 47, 0.5 62, -1 90'), 7.5, 0.3), hairPaint(s, isGrey)),
  /** Trimmed close. */
  short: (s: Studio, isGrey?: boolean) =>
    fullBeard(
      s,
      points('-47 6, -45 28, -31 52, -12 68, 0.4 71'),
      points('0.4 49, -13 47, -18 37, -31 33, -47 6'),
      isGrey,
    ),
  /** Down to the chest. */
  long: (s: Studio, isGrey?: boolean) => {
    const lines = [0.25, 0.5, 0.75].map((part) =>
      between(points('-38 28, -30 66, -10 112'), points('-4 52, -3 80, -1 118'), part),
    );
    return (
      fullBeard(
        s,
        points('-46 8, -42 36, -32 70, -15 106, 0.4 126'),
        points('0.4 48, -14 46, -18 36, -30 30, -46 8'),
        isGrey,
      ) + both((own) => strands(lines.map(own), isGrey))
    );
  },
};
