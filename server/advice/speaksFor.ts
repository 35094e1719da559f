import { isFit, type Ban } from '@/hearing/unfit/unfitFor';

/** These tell what to leave alone, or what it does to people: "少一点：生冷、油腻", "酒让人在后半夜醒". */
const AGAINST =
  /^\**(?:少(?!量|许)|别|不(?!过)|忌|停|先停|缓|避开|管住|戒)|(?:缓几天|先停|别碰|先放一放|不吃|不喝|少碰|少一点)\**：|停[一二三四五两几到]|先避开|避开的|先不[吃喝]|管住|原因是|招来|相冲|别混|会让|让人|帮不上|补不上|没有哪种|解酒|酒局|全停|停掉|减半|降到|别留|[喝吃]多了|主要是/;

/** What saves somebody is never left out: sugar for a diabetic whose hands shake. */
const SAVES = /低血糖|血糖低|手抖|出冷汗|120|急诊|去医院|问[^，。]{0,6}医生|医嘱/;

/** Whether a text asks for what the patterns find, rather than warning of it. */
export const speaksFor = (text: string, patterns: readonly string[]): boolean =>
  !isFit(text, patterns) && !AGAINST.test(text) && !SAVES.test(text);

/** What a sentence or the name of a thing goes against. */
export const bansIn = (text: string, bans: readonly Ban[]): readonly Ban[] =>
  bans.filter(({ patterns }) => speaksFor(text, patterns));
