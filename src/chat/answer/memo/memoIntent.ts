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

/** Whether spoken words are kept as a note. A cry for help is none. */
export const isNoteToSelf = (text: string): boolean => detectMemoIntent(text).hit && !alarmIn(text);

/** "怎么才能记住要喝水" asks; "帮我记一下这个想法可以吗" asks for the note. */
const WISH = new RegExp(`(?:^|[\\s，。,；！])(?:请|你|麻烦|帮我|给我|替我)*(?:${MEMO.source})`);

/** Whoever types thinks of the assistant first: only a word for it makes a note, and no question that holds one. */
export const isTypedNote = (text: string): boolean =>
  MEMO.test(text) && (WISH.test(text) || !QUESTION.test(text)) && isNoteToSelf(text);
