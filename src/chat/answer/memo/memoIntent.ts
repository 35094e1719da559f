import { alarmIn } from '@/hearing/danger/alarmIn';
import { zh } from '@/i18n/zh';

type MemoKind = 'note' | 'insight' | 'inspiration';

/** What the kinds are called, as source texts. */
export const MEMO_KIND_LABELS = zh({
  note: '随记',
  insight: '修心感悟',
  inspiration: '灵感',
} satisfies Record<MemoKind, string>);

/** `hit`: the words are meant for oneself and not for the assistant. */
export type MemoIntent = { hit: boolean; kind: MemoKind };

const MEMO =
  /记住|记一下|记下来|帮我记|帮我存|备忘|存一下|存起来|保存一下|记录下来|记录一下|[存记][到进]气场|别忘了|存档|留个记录|留个念/;
const INSIGHT =
  /感悟|悟到|悟出|悟了|体悟|心得|体会|觉察|顿悟|修心|明心|见性|内观|观照|开示|自省|反思|忽然明白|突然明白|才明白/;
const INSPIRATION = /灵感|想法|念头|忽然想到|突然想到|闪现|点子|创意/;
const QUESTION =
  /吗|呢|[?？]|怎么|如何|为什么|为啥|是不是|能不能|可不可以|要不要|该怎么办|什么原因|帮我看看|帮我分析/;

const SHORTEST = 4;
const LONGEST_THOUGHT = 80;

/** Whether spoken words are a note to oneself: asked for as such, or a short thought that asks nothing. */
export function detectMemoIntent(text: string): MemoIntent {
  const said = text.trim();
  if (said.length < SHORTEST) return { hit: false, kind: 'note' };
  const kind = INSIGHT.test(said) ? 'insight' : INSPIRATION.test(said) ? 'inspiration' : 'note';
  const isThought = kind !== 'note' && said.length <= LONGEST_THOUGHT && !QUESTION.test(said);
  return { hit: MEMO.test(said) || isThought, kind };
}

/** "我对花生过敏，请帮我记下来": the assistant keeps it in the archive. */
const OF_HEALTH = new RegExp(
  [
    '过敏(?!药)',
    '(?:有|得了|得过|患|确诊)[^，。去看]{0,10}(?:病(?![人房历])|症|炎|癌|[高低]血[压糖脂]|血[压糖脂][高低])',
    '做过[^，。]{0,10}手术',
    // "别忘了现在吃药" is none: it tells of an hour, and not of what somebody is on.
    '(?:(?<!现)在吃(?![饭早午晚完])|吃着|(?:我现在|一直|长期)吃)[^，。]{0,10}[药片]',
  ].join('|'),
);

/** Whether spoken words are kept as a note. A cry for help is none. */
export const isNoteToSelf = (text: string): boolean =>
  detectMemoIntent(text).hit && !OF_HEALTH.test(text) && !alarmIn(text);
