import { CLOTHS, type Element } from './cloth.ts';
import { face } from './face.ts';
import { hair } from './hair.ts';
import { halo, type Form } from './halo.ts';
import { star } from './light.ts';
import { placed } from './pen.ts';
import type { Person } from './people/person.ts';
import { blown } from './postures/blown.ts';
import { broad } from './postures/broad.ts';
import type { Posture } from './postures/posture.ts';
import { raised } from './postures/raised.ts';
import { seated } from './postures/seated.ts';
import { standing } from './postures/standing.ts';
import { studio, type Studio } from './studio.ts';

export const FIGURE = { width: 720, height: 1080 };

/** The app lets a light breathe here on every figure: on what a raised hand holds, else on a star. */
export const LIGHT = { x: -226, y: 294 };

/** Where a face is in a body's field. */
export const onNeck = (content: string): string => placed(0, 228, content, { scale: 1.45 });

type Stand = { posture: (s: Studio) => Posture; y: number; scale: number; held: number };

/** How each form carries itself, where it stands in the picture, and how large what it holds is drawn. */
const STANDS: Record<Form, Stand> = {
  Jun: { posture: standing, y: 26, scale: 0.98, held: 1.26 },
  Yue: { posture: broad, y: 26, scale: 0.98, held: 1.26 },
  Yuan: { posture: seated, y: 62, scale: 1.1, held: 1.2 },
  Lei: { posture: raised, y: 26, scale: 0.98, held: 1.08 },
  Feng: { posture: blown, y: 26, scale: 0.98, held: 1.12 },
};

export interface Drawing {
  studio: Studio;
  /** In a field whose middle is at x = 0. */
  content: string;
  /** The middle of the face and the size of the head around it. */
  face: { y: number; scale: number };
}

/** The element gives colour, the form gives build and posture, the person all that is their own. */
export function drawFigure(element: Element, form: Form, person: Person): Drawing {
  const s = studio(CLOTHS[element]);
  const { posture, y, scale, held } = STANDS[form];
  const { behind = '', body, hands } = posture(s);
  const headwear = person.headwear(s);
  const head = onNeck(face(s, person.face) + hair(s, person.hair, person.face.isGrey) + headwear.front);
  const robed = `${behind}${onNeck(headwear.behind ?? '')}${body}${person.over?.(s) ?? ''}`;
  const inPlace = (content: string) => placed(0, y, content, { scale });
  // Who sits on water has no hem to fade.
  const fading = form === 'Yuan' ? '' : `mask="${s.fade(880, 1072)}"`;
  const content = `${inPlace(placed(0, 228, halo(s, form)))}<g ${fading}>${inPlace(robed)}</g>
${inPlace(placed(...hands, person.holds(s), { scale: held }) + head)}${form === 'Lei' ? '' : star(s, LIGHT.x, LIGHT.y, 13)}`;
  return { studio: s, content, face: { y: y + 228 * scale, scale } };
}
