/** When people say that something is done, in the words in which the calendar reads it; the first that fits. */
const TIMES: readonly (readonly [said: RegExp, time: string])[] = [
  [/九点半/, '21:30'],
  [/十点半/, '22:30'],
  [/下午五点/, '17:00'],
  [/午间|中午|午饭|小憩|午睡/, '午间'],
  [/睡前|上床|临睡|躺|睡不着|半夜/, '睡前'],
  [/起床|早餐|早饭|早上|晨|空腹|热粥/, '晨起'],
  [/午后|下午/, '午后'],
  [/上午/, '上午'],
  [/晚饭|晚餐|傍晚|下班|晚上|七点前/, '傍晚'],
];

/** The clock time that a text names, or the part of the day. */
export const timeIn = (text: string): string | undefined =>
  /\d{1,2}[:：]\d{2}/.exec(text)?.[0] ?? TIMES.find(([said]) => said.test(text))?.[1];
