import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';

import { bowlSound } from '../bowlSound.ts';
import type { Movement } from './movement.ts';
import { stage } from './stage.ts';

const SIZE = 480;
const RATE = 20;

/** One round of a movement, which can follow itself without a seam, with a bowl struck very softly. */
export async function drawClip(movement: Movement, file: string): Promise<void> {
  const sound = join(tmpdir(), `${basename(file)}.wav`);
  writeFileSync(sound, bowlSound({ pitch: 174.6, seconds: movement.seconds }));
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', '-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', `${SIZE}x${SIZE}`],
      ...['-r', `${RATE}`, '-i', '-', '-i', sound, '-af', 'volume=0.3', '-c:a', 'aac', '-b:a', '48k'],
      ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-pix_fmt', 'yuv420p', '-colorspace', 'bt709'],
      ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '21', '-aq-mode', '3', '-tune', 'animation'],
      ...['-movflags', '+faststart', '-shortest', file],
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const show = stage(movement);
  const ended = once(encoder, 'close');
  for (let i = 0; i < movement.seconds * RATE; i++) {
    const frame = await (await show(i / RATE, SIZE)).raw().toBuffer();
    if (!encoder.stdin.write(frame)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await ended;
  rmSync(sound);
  if (code) throw new Error(`ffmpeg could not write ${file}`);
}
