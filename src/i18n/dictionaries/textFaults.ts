import { EN_DICT } from './enUS';

const placesOf = (text: string): string[] => text.match(/\{\w+\}/g) ?? [];
const linesOf = (text: string) => text.split('\n').length;
const edgesOf = (text: string) => `${/^\s/.test(text)} ${/\s$/.test(text)}`;
/** Characters and full-width marks that only Chinese and Japanese write. */
const CHINESE = /[\p{Script=Han}，。：；？！（）「」《》【】、％～]/u;
const WRITES_CHINESE = ['ja-JP', 'zh-TW'];
/** Thai has a blank where others have a comma, and a Korean counter stands right at its number. */
const OWN_EDGES = ['ko-KR', 'th-TH'];

/**
 * What breaks a translation, in a few words: it would lose a value, a line or the blank before what follows. Where the
 * English is given, a text may leave out the same values.
 */
export function faultOf(source: string, text: string, tag: string, given?: string): string | undefined {
  const english = given ?? EN_DICT[source] ?? text;
  if (!text) return 'it is empty';
  const isLost = placesOf(given ?? source).some((place) => !text.includes(place));
  if (isLost || placesOf(text).some((place) => !source.includes(place)))
    return `its placeholders are not ${placesOf(source).join()}`;
  if (![linesOf(source), linesOf(english)].includes(linesOf(text))) return 'its line breaks differ';
  if (!OWN_EDGES.includes(tag) && ![edgesOf(source), edgesOf(english)].includes(edgesOf(text)))
    return 'a blank at its edge is missing or too many';
  if (!WRITES_CHINESE.includes(tag) && CHINESE.test(text) && !CHINESE.test(english))
    return 'it holds Chinese';
  return undefined;
}
