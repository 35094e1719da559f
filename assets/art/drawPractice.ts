/**
 * Cuts the pictures of points and movements down to the size at which a task of the calendar shows them.
 * node assets/art/drawPractice.ts, after body/draw.ts
 */
import { mkdirSync } from 'node:fs';

import sharp from 'sharp';

import { EIGHT_BROCADES } from './body/moves/eightBrocades.ts';
import { POINTS } from './body/points.ts';

const DRAWN = `${import.meta.dirname}/../../server/pictures/tcm/img`;
const SHOWN = `${import.meta.dirname}/../practice`;

const cut = (from: string, to: string, size: number) =>
  sharp(`${DRAWN}/${from}.webp`)
    .resize(size)
    .webp({ quality: 82, alphaQuality: 88 })
    .toFile(`${SHOWN}/${to}.webp`);

mkdirSync(SHOWN, { recursive: true });
for (const code of Object.keys(POINTS)) await cut(`acupoint/acu_${code}`, `point_${code}`, 300);
for (const code of [...Object.keys(EIGHT_BROCADES), 'ex_liuzijue_01', 'ex_taijiquan_01'])
  await cut(`exercise/${code}`, code, 300);
