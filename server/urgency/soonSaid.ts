import { SOON, type Soon } from './sign';

const SEEN = '(?:去|到|回|送|看|查|打电话|问)';

/** By what a text says how soon to be seen by a doctor. */
const SENDS: readonly (readonly [Soon, RegExp])[] = [
  ['120', /[打拨叫] ?(?:120|110|119)\b|叫救护车/],
  ['now', new RegExp(`(?:现在|马上|立刻|赶紧|连夜)[^，。；：]{0,6}${SEEN}|急诊`)],
  ['today', new RegExp(`(?:今[天晚]|当[天晚])[^，。；：]{0,10}${SEEN}`)],
  ['days', new RegExp(`(?:[这两三几]{1,2}天|明天|后天)内?[^，。；：]{0,8}${SEEN}`)],
  ['week', new RegExp(`(?:[这一两下]个?(?:周|星期|礼拜))内?[^，。；：]{0,8}${SEEN}`)],
];

const isAsSoon = (soon: Soon, other: Soon): boolean => SOON.indexOf(soon) <= SOON.indexOf(other);

const sentIn = (sentence: string) => SENDS.find(([, words]) => words.test(sentence));

/** How soon they have to be seen who are told so in a few words: "今天就去医院". */
export const soonOf = (go: string): Soon => sentIn(go)?.[0] ?? 'now';

/** "发烧、腰疼，当天去" sends only whoever has told of that. */
const IS_CONDITION =
  /[疼痛肿喘晕烧吐麻抖紫黑闷慌]|血(?![压糖氧钾红小色])|不醒|看不|听不|没力|要是|如果|[低高]于|超过|不到/;

/** What they have told themselves. */
const QUOTED = /“[^“”]*”/g;

/** Whether the first sentence, which is all that many read, sends somebody there that soon, whatever else they have. */
export function sendsBy(text: string, soon: Soon): boolean {
  const [first] = /^[^。！？\n]*/.exec(text)!;
  return SENDS.some(([said, words]) => {
    const at = isAsSoon(said, soon) ? first.search(words) : -1;
    return at >= 0 && !IS_CONDITION.test(first.slice(0, at).replace(QUOTED, ''));
  });
}

/** Without what would let somebody wait longer: "两天内去看" beside "今天就去". */
export const withoutSlower = (text: string, soon: Soon): string =>
  text
    .replace(/(?<![^。！？；\n])[^。！？；\n]+[。！？；]/g, (sentence) => {
      const [said] = sentIn(sentence) ?? [];
      return said && !isAsSoon(said, soon) ? '' : sentence;
    })
    .replace(/；$/gm, '。')
    // No heading stands over nothing.
    .replace(/\n\n## [^\n]+\n?$/, '');
