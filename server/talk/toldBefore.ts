import { latestSaid } from '@/chat/stream/latestSaid';
import { textOf, type Fields } from '@/core/requests/replyFields';
import { shortened } from '@/hearing/chinese/inSimplified';
import type { OwnRecords } from '../core/records';
import { readMessages } from '../core/conversations';

export type Line = { role: 'user' | 'assistant'; content: string };

/** What was said before a question, in the form in which an answer goes by it. */
export type Told = {
  /** What the user asked, the latest first. */
  earlier: string[];
  /** What both have said, in its order. */
  talk: Line[];
};

/** In signs: nobody asks so much in one conversation. */
const REMEMBERED = 20_000;

export function toldIn(said: readonly Line[]): Told {
  let room = REMEMBERED;
  const earlier = said
    .filter(({ role }) => role === 'user')
    .map(({ content }) => shortened(content))
    .reverse()
    .filter(({ length }) => (room -= length) >= 0);
  return { earlier, talk: latestSaid(said) };
}

/** What the app sends of what was said. */
export const linesOf = (sent: readonly Fields[]): Line[] =>
  sent.map(({ role, content }) => ({
    role: role === 'assistant' ? 'assistant' : 'user',
    content: textOf(content),
  }));

/** So many messages are read quickly. */
const LAST = 100;

/** The same from what is kept of a conversation. */
export const toldUntilNow = (own: OwnRecords, conversationId: string): Told =>
  toldIn(readMessages(own, conversationId, { limit: LAST }).map(({ role, content }) => ({ role, content })));
