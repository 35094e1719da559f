/**
 * Draws every picture of the body that the server hands out: points, and exercises with their clips.
 * The clips need ffmpeg. node assets/art/body/draw.ts [part of the names to draw]
 */
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { isMainThread, Worker, workerData } from 'node:worker_threads';

import { drawClip } from './clip.ts';
import { drawPoint } from './drawPoints.ts';
import { EIGHT_BROCADES } from './moves/eightBrocades.ts';
import { FIVE_ANIMALS } from './moves/fiveAnimals.ts';
import { SIX_SOUNDS } from './moves/sixSounds.ts';
import { TAIJI } from './moves/taiji.ts';
import { POINTS } from './points.ts';
import { stage } from './stage.ts';

const SERVED = `${import.meta.dirname}/../../../server/pictures/tcm`;
const FOLDERS = {
  points: `${SERVED}/img/acupoint`,
  exercises: `${SERVED}/img/exercise`,
  clips: `${SERVED}/vid/exercise_dubbed`,
};
const EXERCISES = { ...EIGHT_BROCADES, ...FIVE_ANIMALS, ...SIX_SOUNDS, ...TAIJI };

type Job = readonly [name: string, draw: () => Promise<unknown>];

const views = Map.groupBy(Object.entries(POINTS), ([, point]) => point.view);
// The longest come first.
const jobs: Job[] = [
  ...Object.entries(EXERCISES).map(([code, movement]): Job => [
    `clip ${code} ${movement.name}`,
    () => drawClip(movement, `${FOLDERS.clips}/${code}.mp4`),
  ]),
  ...[...views].map(([view, points]): Job => [
    `points ${view} ${points.map(([code, { name }]) => `${code} ${name}`).join(', ')}`,
    async () => {
      for (const [code, point] of points) {
        const drawn = await drawPoint(point);
        await drawn.webp({ quality: 84, alphaQuality: 90 }).toFile(`${FOLDERS.points}/acu_${code}.webp`);
      }
    },
  ]),
  ...Object.entries(EXERCISES).map(([code, movement]): Job => [
    `exercise ${code} ${movement.name}`,
    async () =>
      (await stage(movement)(movement.still, 640))
        .webp({ quality: 86 })
        .toFile(`${FOLDERS.exercises}/${code}.webp`),
  ]),
];

const wanted = process.argv[2] ?? '';
const next: Int32Array = isMainThread ? new Int32Array(new SharedArrayBuffer(4)) : workerData;

if (isMainThread) {
  for (const folder of Object.values(FOLDERS)) mkdirSync(folder, { recursive: true });
  for (let i = 0; i < availableParallelism() / 2; i++)
    new Worker(import.meta.filename, { workerData: next, argv: [wanted] });
} else {
  const chosen = jobs.filter(([name]) => name.includes(wanted));
  for (let i = Atomics.add(next, 0, 1); i < chosen.length; i = Atomics.add(next, 0, 1)) {
    const [name, draw] = chosen[i]!;
    await draw();
    console.log(name);
  }
}
