import { knot, longHair, pin, tresses } from '../hair.ts';
import type { Person } from './person.ts';

/** The same type as the other sex: the same robe, posture and gift, another face and hair. */
export const counterpartOf = (person: Person): Person => (person.face.isMan ? asWoman : asMan)(person);

const asWoman = ({ face, headwear, ...person }: Person): Person => ({
  ...person,
  face: { isGrey: face.isGrey, jaw: 0.15 * (face.jaw ?? 0) },
  hair: 'parted',
  headwear: (s) => {
    const { behind = '', front } = headwear(s);
    return { behind: longHair(s, face.isGrey) + behind, front: tresses(s, 180, face.isGrey) + front };
  },
});

const asMan = ({ face, ...person }: Person): Person => ({
  ...person,
  face: { isGrey: face.isGrey, isMan: true, jaw: 0.5 },
  hair: 'back',
  headwear: (s) => ({ behind: knot(s, { r: 24, isGrey: face.isGrey }), front: pin(s, -98, 42) }),
});
