import type { Sharp } from 'sharp';
import sharp from 'sharp';

import { FIGURE, timeline, type Movement } from './movement.ts';
import { picture, svg } from './picture.ts';
import { robedFigure } from './robe.ts';
import type { View } from './sculpt.ts';
import { bonesOf, SIDES, type Bones } from './skeleton.ts';
import { eyeFrom, inside, place, turned, type Vec } from './space.ts';

/** Shows a movement at any of its moments, always from the same place. */
export function stage(movement: Movement): (time: number, size: number) => Promise<Sharp> {
  const poseAt = timeline(movement);
  const bonesAt = (time: number) => bonesOf(poseAt(time), FIGURE);
  const moments = Array.from({ length: 24 }, (_, i) => bonesAt((movement.seconds * i) / 24));
  const view = framing(moments, turned([0, 0, 1], [0, 1, 0], movement.seenFrom));
  return async (time, size) => {
    const bones = bonesAt(time);
    const figure = await picture(robedFigure(bones), view, size).png().toBuffer();
    return sharp(room(bones, view, size))
      .composite([{ input: figure }])
      .removeAlpha();
  };
}

/** As near as the whole movement allows, standing on the same floor. */
function framing(moments: readonly Bones[], from: Vec): View {
  const eye = eyeFrom([0, 0, 0], from);
  const outermost = moments.flatMap(({ head, arms }) => [
    place(head, [0, 31, 0]),
    ...SIDES.flatMap(([side]) => [
      arms[side].elbow,
      arms[side].wrist,
      ...arms[side].hand.fingers.map((joints) => joints.at(-1)!),
    ]),
  ]);
  const places = outermost.map((at) => inside(eye, at));
  const floor = 9;
  const high = Math.max(...places.map(([, y]) => y)) + 7 + floor;
  const wide = 2 * Math.max(...places.map(([x]) => Math.abs(x))) + 16;
  const width = Math.max(high, wide);
  return { eye: { ...eye, at: [0, width / 2 - floor, 0] }, width };
}

/** A pale room with a fine ring of light behind the person, and their shadow on the floor. */
function room({ legs }: Bones, { eye, width }: View, size: number): Buffer {
  const scale = size / width;
  const shadows = SIDES.map(([side]) => {
    const { ankle } = legs[side];
    const [x, y] = inside(eye, [ankle[0], 0, ankle[2]]);
    return `<ellipse cx="${size / 2 + x * scale}" cy="${size / 2 - y * scale}" rx="${24 * scale}" ry="${4.4 * scale}"/>`;
  });
  const ring = `cx="${size / 2}" cy="${size * 0.42}"`;
  return svg(
    size,
    `<defs><radialGradient id="room" cx=".5" cy=".4" r=".72"><stop offset="0" stop-color="#FFFFFF"/><stop offset=".5" stop-color="#F6F2FF"/><stop offset="1" stop-color="#E6DEFC"/></radialGradient>
<radialGradient id="shadow"><stop offset="0" stop-color="#6E59CC" stop-opacity=".42"/><stop offset="1" stop-color="#6E59CC" stop-opacity="0"/></radialGradient></defs>
<rect width="${size}" height="${size}" fill="url(#room)"/>
<g fill="none" stroke="#D9B25C"><circle ${ring} r="${size * 0.35}" stroke-width="${size / 500}" stroke-opacity=".65"/><circle ${ring} r="${size * 0.368}" stroke-width="${size / 900}" stroke-opacity=".5" stroke-dasharray="${size / 300} ${size / 60}"/></g>
<g fill="url(#shadow)">${shadows.join('')}</g>`,
  );
}
