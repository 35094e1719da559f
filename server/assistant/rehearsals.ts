import { entryIn } from '@/almanac/entryIn';

/** What can happen to an answer, to see how the app takes it. */
export type Mishap =
  /** The request is refused. */
  | 'refused'
  /** The connection breaks in the middle. */
  | 'broken'
  /** No more comes after some words, and the connection stays open. */
  | 'stalled'
  /** It stops in the middle of a sentence, and goes on when it is asked to. */
  | 'paused'
  /** The same, twice. */
  | 'paused-twice'
  /** Nothing comes, and the connection stays open. */
  | 'silent';

/** Whoever tests the app types these. `README.md` lists them for people. */
const REHEARSALS: Readonly<Record<string, Mishap>> = {
  开口前失败: 'refused',
  说到一半断线: 'broken',
  说到一半没声音: 'stalled',
  说到一半停下: 'paused',
  停下两次: 'paused-twice',
  一直不出声: 'silent',
  // This one reaches the makers of plans.
  帮我制定计划: 'refused',
};

const REHEARSAL = /^演练[：:]\s*([^\s，,。]+)[\s，,。]*/;
const WITHOUT_QUESTION = '睡不着怎么办';

export const mishapIn = (text: string): Mishap | undefined => entryIn(REHEARSALS, REHEARSAL.exec(text)?.[1]);

/** The question itself, which may stand behind the rehearsal's name. */
export const withoutRehearsal = (text: string): string =>
  mishapIn(text) ? text.replace(REHEARSAL, '') || WITHOUT_QUESTION : text;
