import { disc, fill, placed, stroke } from './pen.ts';

type Growth = { turn?: number; size?: number };

export const leaf = (x: number, y: number, paint: string, { turn = 0, size = 1 }: Growth = {}): string =>
  placed(
    x,
    y,
    fill('M0 0C8 -10 8 -24 0 -36C-8 -24 -8 -10 0 0Z', paint) + stroke('M0 -3V-30', '#FFFFFF', 1, 0.5),
    {
      turn,
      scale: size,
    },
  );

export function blossom(x: number, y: number, r: number, paint: string, petals = 5): string {
  const petal = `M0 0C${-0.7 * r} ${-0.3 * r} ${-0.5 * r} ${-1.1 * r} 0 ${-r}C${0.5 * r} ${-1.1 * r} ${0.7 * r} ${-0.3 * r} 0 0Z`;
  const round = Array.from({ length: petals }, (_, i) =>
    placed(0, 0, fill(petal, paint) + stroke(petal, '#FFFFFF', 1, 0.45), { turn: (360 / petals) * i }),
  );
  return placed(x, y, round.join('') + disc(0, 0, 0.24 * r, '#FFE08A'));
}

/** A tuft of pine needles. */
export const needles = (x: number, y: number, r: number, paint: string, turn: number): string =>
  placed(
    x,
    y,
    Array.from({ length: 13 }, (_, i) => {
      const angle = ((i - 6) / 6) * 1.45;
      return stroke(
        `M0 0L${(r * Math.sin(angle)).toFixed(1)} ${(-r * Math.cos(angle)).toFixed(1)}`,
        paint,
        2.2,
      );
    }).join(''),
    { turn },
  );

export const maple = (x: number, y: number, paint: string, { turn = 0, size = 1 }: Growth = {}): string =>
  placed(
    x,
    y,
    fill(
      'M0 18C-2 10 -2 8 -3 6C-10 10 -16 10 -22 6C-16 2 -16 0 -20 -8C-14 -7 -11 -8 -9 -10C-11 -16 -7 -22 0 -30C7 -22 11 -16 9 -10C11 -8 14 -7 20 -8C16 0 16 2 22 6C16 10 10 10 3 6C2 8 2 10 2 18Z',
      paint,
    ) + stroke('M0 16V-22M0 4L-15 4M0 4L15 4M0 -4L-12 -5M0 -4L12 -5', '#FFFFFF', 1, 0.5),
    { turn, scale: size },
  );
