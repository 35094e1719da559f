/** The first row with a character of the name in it gives the colour. */
const COLOR_WORDS: readonly (readonly [characters: string, color: string])[] = [
  ['紫黛', '#8250F0'],
  ['红赤朱丹', '#E05048'],
  ['橙', '#F08C3A'],
  ['黄金', '#E8B23A'],
  ['绿翠青', '#35A77E'],
  ['蓝碧苍', '#4A7DDF'],
  ['黑玄墨', '#3A3A5C'],
  ['白银', '#B9B4CC'],
  ['粉桃', '#E88AAE'],
  ['棕褐咖', '#A0764A'],
];

/** The colour that a name such as 苍青 speaks of. */
export const colorFromName = (name: string): string =>
  COLOR_WORDS.find(([characters]) => [...name].some((character) => characters.includes(character)))?.[1] ??
  '#7B5BE6';
