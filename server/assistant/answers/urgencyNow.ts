import { isChinese } from '@/hearing/danger/opinion';
import { withoutWish } from '@/hearing/danger/withoutWish';
import { asks, BETWEEN_CLAUSES } from '../../topics/asks';
import { isFromStanding } from '../../urgency/urgentSign';
import { urgencyOf } from '../../urgency/urgentTalk';
import type { Asked, Question } from './answer';

/** From here on a physician sends them within the hour, from the next one on nearly all of them; below the last nobody. */
export const URGENT = 0.4;
export const SURELY = 0.8;
export const SURELY_NOT = 0.15;
/** Whoever spoke of dying, or was hit, is not safe by a word. */
export const NOT_AT_ALL = 0.05;

/** In sentences: what was told before these is another matter. */
const HEARD_TOGETHER = 7;

/** "他爸怕烧坏脑子，要去医院不": whoever only asks, or is afraid, takes back nothing that was told. */
const tells = (text: string): boolean =>
  text.split(BETWEEN_CLAUSES).some((clause) => clause && !asks(clause) && !FEARS.test(clause));
const FEARS = /^[^，。]{0,4}(?:怕|担心)/;

/** How likely somebody has to be seen within the hour, by all that they have said, the latest first. */
export function urgencyBy(latest: readonly Pick<Asked, 'text'>[]): number {
  const said = latest
    .slice(0, HEARD_TOGETHER)
    .map(({ text }) => text)
    .reverse();
  // "一站起来就眼黑" sounds like a faint, and is over when they sit.
  if (said.every(isFromStanding)) return 0;
  // In other languages each sentence is heard by itself.
  if (!said.every(isChinese)) return URGENT;
  // "能喝咖啡吗" takes no pain back.
  const told = said.map(withoutWish).filter(Boolean);
  const before = said.slice(0, said.findLastIndex(tells) + 1);
  return Math.max(...[said, told, before].map((one) => (one.length ? urgencyOf(one) : 0)));
}

/** The same with what they say now. */
export const urgencyNow = (question: Pick<Question, 'text' | 'earlier'>): number =>
  urgencyBy([question, ...question.earlier]);
