import { isFit } from '@/core/unfit/unfitFor';

/** These tell what to leave alone: "少一点：生冷、油腻", "真要避开的是酒". */
const AGAINST =
  /^\**(?:少(?!量|许)|别|不|忌|停|先停|缓|避开|管住|戒)|(?:缓几天|先停|别碰|先放一放|不吃|不喝|少碰)\**：/;

/** What saves somebody is never left out: sugar for a diabetic whose hands shake. */
const SAVES = /低血糖|血糖低|手抖|出冷汗|120|急诊|去医院|问[^，。]{0,6}医生|医嘱/;

/** Whether a text asks for what the patterns find, rather than warning of it. */
export const speaksFor = (text: string, patterns: readonly string[]): boolean =>
  !isFit(text, patterns) && !AGAINST.test(text) && !SAVES.test(text);
