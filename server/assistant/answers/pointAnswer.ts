import { ACUPOINTS, acupointCard, pointsNamedIn } from '../acupoints';
import type { Answerer } from './answer';

/** Where a point is and how it is pressed. */
export const pointAnswer: Answerer = async ({ text }) => {
  const codes = pointsNamedIn(text);
  if (!codes.length) return undefined;
  const points = codes.map((code) => {
    const { name, location, method, ...point } = ACUPOINTS[code];
    const note = 'note' in point ? `；${point.note}` : '';
    return `**${name}**：${location}${method}，按到酸胀就好${note}。`;
  });
  return {
    text: [
      ...points,
      '位置对不准也没关系，用指腹在附近慢慢找，最酸的那一点就是。皮肤破了、发着烧或刚吃饱时不按。',
    ].join('\n\n'),
    blocks: await Promise.all(
      codes.map(async (code) => ({ type: 'acupoint' as const, acupoint: await acupointCard(code) })),
    ),
  };
};
