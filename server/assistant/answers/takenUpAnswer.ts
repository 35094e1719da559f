import { guesses } from '../../topics/findTopic';
import { saidNext } from '../../topics/saidNext';
import type { Answerer } from './answer';
import { talkOf } from './matterOfTalk';

/** Which answers come with questions to tap. */
const HAS_OFFERED = /你是说[^？]*吧？|你想问的是|想先听哪一样/;
/** So many matters that sounded like what was said before may have been offered. */
const NEAR = 8;

/** Whoever takes a question that was offered hears what it was offered for, whatever else its words may mean. */
export const takenUpAnswer: Answerer = ({ text, earlier, heard = [] }) => {
  const [before] = earlier;
  if (!before || !HAS_OFFERED.test(heard.at(-1) ?? '')) return undefined;
  const { matter, left } = talkOf(earlier);
  const spokenOf = [matter, ...left].flatMap((one) => one?.found.topic ?? []);
  const near = guesses(before.text, before.person.group).slice(0, NEAR);
  for (const topic of new Set([...spokenOf, ...near.map(({ label }) => label.topic)])) {
    const row = saidNext(topic).find(([, said]) => said.includes(text));
    if (row) return { text: row[0], about: `${topic.words}，${text}`, isReply: true };
  }
  return undefined;
};
