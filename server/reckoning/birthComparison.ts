import type { Constitution25 } from '@/almanac/constitutions25';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { personaOf } from './persona';
import { stepsTo } from './dayLuck';

/** How much there is of each element in somebody of one element, in the order in which each nourishes the next. */
const ENERGIES = [38, 20, 14, 10, 18];

export const energyOf = (element: FiveElement) =>
  ELEMENTS.map((one) => ({ element: one, value: ENERGIES[stepsTo(element, one)] }));

/** By how far apart the two elements are on their circle. */
const MATCHES = [
  {
    matchScore: 92,
    matchLevel: '很合',
    matchComment: '底子和日子，是同一条路',
    interpretation: '现在的你和天生的底子是一路的，照着自己的节奏过就好。',
    change: 'stable',
  },
  {
    matchScore: 74,
    matchLevel: '相生',
    matchComment: '日子把底子养出了新枝',
    interpretation: '这些年的日子把你往相邻的一行带了一点，两边是相生的，不用改，留意别太累。',
    change: 'evolving',
  },
  {
    matchScore: 56,
    matchLevel: '有距离',
    matchComment: '走得远了，记得常回来看看',
    interpretation: '现在过成的样子和天生的底子不同，多半是环境要求的。给自己留一点从前喜欢的事。',
    change: 'shifting',
  },
] as const;

type Energy = readonly { element: string; value: number }[];

/** What somebody was born as beside what an inquiry has found. */
export function compareTypes(innate: Constitution25, energy: Energy, current: Constitution25) {
  const steps = stepsTo(innate.element, current.element);
  // On a circle of five nothing is further away than two.
  const { change, ...match } = MATCHES[Math.min(steps, ELEMENTS.length - steps)];
  const currentEnergy = energyOf(current.element);
  const apart = energy.reduce(
    (sum, { value }, index) => sum + Math.abs(value - currentEnergy[index].value),
    0,
  );
  const first = (list: string) => list.split('、')[0];
  return {
    ...match,
    energySimilarity: Math.max(0, Math.round(100 - apart / 2)),
    currentConstitution: { name: current.name, title: personaOf(current).title, element: current.element },
    currentEnergy,
    detail: {
      wuxing: { innate: innate.element, current: current.element, change },
      strength: { innate: first(innate.trait), current: first(current.trait), change },
      weakness: { innate: first(innate.tendency), current: first(current.tendency), change },
    },
  };
}
