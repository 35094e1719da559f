import { asks, BETWEEN_CLAUSES } from '../../topics/asks';
import { sendsBy } from '../../urgency/soonSaid';
import { urgently, type Answer } from '../../advice/gate';
import type { Question } from './answer';
import { isShort } from './matterOfTalk';
import { IS_REMINDER } from './whatIsSaidThen';

/** "睡一觉行吗", "再观察吧", "吃消炎药等等看" */
const WAITS =
  /睡一觉|(?:歇|躺)(?:歇|一?会|一下|着)|让[他她它]睡|观察|等等|等一等|[再先]等|忍[一忍着]|[熬扛]一?[熬扛过]|^[就先再]*等[它他她]?[^，。]{1,4}出来|(?:明天|过两天|周末|下周)[^，。]{0,3}[去看]|等到?(?:天亮|明[天早]|早上)/;

/** "张不开嘴、发烧，当天去口腔急诊。" */
const GO_NOW = /(?:今天|当天|马上|现在|立刻)[^，。；]{0,6}(?:去|看|打 ?120|急诊|送)/;

/** What goes before an answer for a mere doubt tells no sign. */
const MERE_DOUBT = /^(?:如果现在正有人这样|刚才说的事)[^\n]*\n\n/;

/** "现在就打 120。" names no sign to look for. */
const GOES_ANYWAY = /^(?:现在|今天|马上)/;

/** "三个月以下烧到 38 度，现在就去医院" names whom it is for. In months. */
const OF_BABIES = /^(?:不到|不满)?三个月(?:以下|以内)?/;
const OLDER = 3;

/** "血压 186/118 mmHg，坐下歇五分钟再测一次" was measured of just them. */
const IS_VALUE = /^[^，。\d]{2,8} \d[\d./]* [^，。]+，/;

const LAST = 2;
const BEGINS = '先对一遍再说：';

/** "要不要去拍个片", after "今天就去骨科急诊" */
const ASKS_WHETHER_TO_GO =
  /^(?:那|啊|哦|真|还|一定|是不是|[他她我])*(?:要不要|用不用|需不需要|必须|非得?|得|要|需要|用得?着?)[^，。]{0,3}(?:去|上|跑|做)?[^，。]{0,3}(?:医院|急诊|片子?|CT|医生|大夫|检查)[^，。]{0,3}[？?]?$/;

export const wantsToWait = (said: string): boolean =>
  said
    .split(BETWEEN_CLAUSES)
    .some((text) => WAITS.test(text) && isShort(text) && (asks(text) || /吧|看$|^[就先再]*等/.test(text)));

/** Whoever was told when not to wait, and now wants to, hears it once more; a nap is no answer to a pregnant woman's headache. */
export function waitAnswer({ text, heard = [], person }: Question): Answer | undefined {
  const [sent] = /^[^。]*。/.exec(heard.at(-1) ?? '') ?? [''];
  if (ASKS_WHETHER_TO_GO.test(text) && asks(text) && sendsBy(sent, 'today'))
    return urgently({ text: `要去，${sent}要做哪些检查，由那里的医生看过再定。` });
  if (!wantsToWait(text)) return undefined;
  const openings = heard.slice(-LAST).map((answer) => answer.replace(MERE_DOUBT, '').split('\n\n')[0]);
  if (openings.some((one) => one.startsWith(BEGINS))) return undefined;
  const signs = openings
    .map((one) => one.match(/(?<![^。！？])[^。！？]+。/g)?.filter((sentence) => GO_NOW.test(sentence)) ?? [])
    .findLast(({ length }) => length);
  if (!signs) return undefined;
  const says = signs.join('').replace(/^(?:要是现在正有人这样，|那就别等，|别等，)+/, '');
  const isValue = IS_VALUE.test(says);
  const isTheirs = (person.months ?? OLDER) < OLDER && OF_BABIES.test(says);
  return urgently({
    text:
      isTheirs || isValue || GOES_ANYWAY.test(says) || IS_REMINDER.test(says)
        ? `别等，${says}`
        : `${BEGINS}${says}一条都没有，才可以等。`,
  });
}
