/** Draws the clip that plays while the app starts; needs ffmpeg: node assets/art/drawSplash.ts */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { bowlSound } from './bowlSound.ts';
import { mark, NAME_GLYPHS } from './mark.ts';

const OUT = `${import.meta.dirname}/../splash/`;
const WIDTH = 1080;
const HEIGHT = 1920;
const RATE = 30;
const SECONDS = 4.2;

/** The screen behind the clip has the same colour. */
const NIGHT = [0x0c, 0x08, 0x1d];
const VIOLET = [0x5a, 0x3c, 0xd8];
const WARM = [0xff, 0xd9, 0x9a];

// A wide screen shows only the middle third of the height: the sign and the name stay within it.
const SIGN = { x: 540, y: 884, scale: 0.92 };
const NAME = { y: 1126, size: 92, gap: 34 };

/** From 0 to 1 while the time passes from one moment to the other, slow at both ends. */
const during = (t: number, from: number, to: number) => {
  const part = Math.min(1, Math.max(0, (t - from) / (to - from)));
  return part * part * part * (part * (part * 6 - 15) + 10);
};

function drawingAt(t: number): string {
  const sign = mark({
    ring: during(t, 0, 1.8),
    moon: during(t, 0.6, 2.1),
    mountains: during(t, 0.9, 2.5),
    collar: during(t, 1.7, 2.8),
  });
  const step = NAME.size + NAME.gap;
  const name = NAME_GLYPHS.map((outline, i) => {
    const shown = during(t, 2 + i * 0.3, 3.1 + i * 0.3);
    const x = WIDTH / 2 - (NAME.size + step) / 2 + i * step;
    const y = NAME.y + (1 - shown) * 10;
    return `<path d="${outline}" opacity="${shown}" transform="translate(${x} ${y}) scale(${NAME.size / 1000})"/>`;
  }).join('');
  // The whole picture comes closer, hardly to be seen.
  const nearer = 0.985 + 0.02 * (t / SECONDS);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
<g transform="translate(540 960) scale(${nearer}) translate(-540 -960)">
<g transform="translate(${SIGN.x} ${SIGN.y}) scale(${SIGN.scale}) translate(-256 -256)">${sign}</g>
<g fill="#F3EEFF">${name}</g></g></svg>`;
}

const bell = (length: number, centre: number, width: number) =>
  Float32Array.from({ length }, (_, i) => Math.exp(-((i - centre) ** 2) / (2 * width * width)));

let seed = 1;
/** Always the same sequence, so that drawing anew changes no file. */
const chance = () => (seed = (seed * 16807) % 2147483647) / 2147483647;

/** One rounding error a pixel, the same in every frame: dark gradients show no steps, and still places stay still. */
const GRAIN = Float32Array.from({ length: WIDTH * HEIGHT }, chance);

async function frameAt(t: number): Promise<Buffer> {
  const drawing = await sharp(Buffer.from(drawingAt(t)))
    .ensureAlpha()
    .raw()
    .toBuffer();
  const breath = during(t, 0, 2.2) + 0.06 * Math.sin(Math.max(0, t - 2.2) * 1.6);
  const moonlight = during(t, 0.7, 2.4);
  const wide = { x: bell(WIDTH, SIGN.x, 130 + 190 * breath), y: bell(HEIGHT, SIGN.y, 130 + 210 * breath) };
  const near = { x: bell(WIDTH, SIGN.x, 95), y: bell(HEIGHT, SIGN.y - 96, 95) };

  const frame = Buffer.alloc(WIDTH * HEIGHT * 3);
  for (let y = 0, pixel = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++, pixel++) {
      const violet = 0.42 * breath * wide.x[x]! * wide.y[y]!;
      const warm = 0.2 * moonlight * near.x[x]! * near.y[y]!;
      const cover = drawing[pixel * 4 + 3]! / 255;
      for (let channel = 0; channel < 3; channel++) {
        const night = NIGHT[channel]!;
        const lit = night + (VIOLET[channel]! - night) * violet;
        const glow = lit + (WARM[channel]! - lit) * warm;
        const colour = glow + (drawing[pixel * 4 + channel]! - glow) * cover;
        frame[pixel * 3 + channel] = Math.floor(colour + GRAIN[pixel]!);
      }
    }
  }
  return frame;
}

mkdirSync(OUT, { recursive: true });
const sound = `${OUT}bowl.wav`;
writeFileSync(sound, bowlSound({ pitch: 207.65, seconds: SECONDS }));

const colours = [
  '-colorspace',
  'bt709',
  '-color_primaries',
  'bt709',
  '-color_trc',
  'bt709',
  '-color_range',
  'tv',
];
const encoder = spawn(
  'ffmpeg',
  [
    ...['-y', '-loglevel', 'error', '-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', `${WIDTH}x${HEIGHT}`],
    ...['-r', `${RATE}`, '-i', '-', '-i', sound],
    ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-pix_fmt', 'yuv420p', ...colours],
    ...['-c:v', 'libx264', '-profile:v', 'high', '-preset', 'veryslow', '-crf', '17', '-aq-mode', '3'],
    ...['-c:a', 'aac', '-b:a', '96k', '-movflags', '+faststart', '-shortest', `${OUT}splash-video.mp4`],
  ],
  { stdio: ['pipe', 'inherit', 'inherit'] },
);
for (let i = 0; i < SECONDS * RATE; i++) {
  if (!encoder.stdin.write(await frameAt(i / RATE))) await once(encoder.stdin, 'drain');
}
encoder.stdin.end();
await once(encoder, 'close');
rmSync(sound);
