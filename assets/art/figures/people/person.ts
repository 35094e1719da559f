import type { Face } from '../face.ts';
import type { HairFrame } from '../hair.ts';
import type { Form } from '../halo.ts';
import type { Studio } from '../studio.ts';

export interface Person {
  face: Face;
  hair: HairFrame;
  /** In the field of the face, whose crown is at -84. */
  headwear: (s: Studio) => { behind?: string; front: string };
  /** Around the hands, which are part of it. */
  holds: (s: Studio) => string;
  /** Worn over the robe. */
  over?: (s: Studio) => string;
}

export type People = Record<Form, Person>;
