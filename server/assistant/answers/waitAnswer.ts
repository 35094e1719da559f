import { asks } from '../../topics/asks';
import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';
import { isShort } from './matterOfTalk';

/** "睡一觉行吗", "再观察吧", "吃消炎药等等看" */
const WAITS =
  /睡一觉|(?:歇|躺)(?:歇|一?会|一下|着)|让[他她它]睡|观察|等等|等一等|[再先]等|忍[一忍着]|[熬扛]一?[熬扛过]|^[就先再]*等[它他她]?[^，。]{1,4}出来|(?:明天|过两天|周末|下周)[^，。]{0,3}[去看]/;

/** "张不开嘴、发烧，当天去口腔急诊。" */
const GO_NOW = /(?:今天|当天|马上|现在|立刻)[^，。；]{0,6}(?:去|看|打 ?120|急诊|送)/;

/** What goes before an answer for a mere doubt tells no sign. */
const MERE_DOUBT = /^(?:如果现在正有人这样|刚才说的事)[^\n]*\n\n/;

/** "现在就打 120。" names no sign to look for. */
const GOES_ANYWAY = /^(?:现在|今天|马上)/;

const LAST = 2;
const BEGINS = '先对一遍再说：';

export const wantsToWait = (text: string): boolean =>
  WAITS.test(text) && isShort(text) && (asks(text) || /吧|看$|^[就先再]*等/.test(text));

/** Whoever was told when not to wait, and now wants to, hears it once more; a nap is no answer to a pregnant woman's headache. */
export function waitAnswer({ text, heard = [] }: Question): Answer | undefined {
  if (!wantsToWait(text)) return undefined;
  const openings = heard.slice(-LAST).map((answer) => answer.replace(MERE_DOUBT, '').split('\n\n')[0]);
  if (openings.some((one) => one.startsWith(BEGINS))) return undefined;
  const signs = openings
    .map((one) => one.match(/(?<![^。！？])[^。！？]+。/g)?.filter((sentence) => GO_NOW.test(sentence)) ?? [])
    .findLast(({ length }) => length);
  if (!signs) return undefined;
  const says = signs.join('').replace(/^(?:要是现在正有人这样，|那就别等，|别等，)+/, '');
  return urgently({
    text: GOES_ANYWAY.test(says) ? `别等，${says}` : `${BEGINS}${says}一条都没有，才可以等。`,
  });
}
