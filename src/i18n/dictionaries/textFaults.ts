import { EN_DICT } from './enUS';

const placeholdersOf = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join();
const linesOf = (text: string) => text.split('\n').length;
const edgesOf = (text: string) => `${/^\s/.test(text)} ${/\s$/.test(text)}`;
/** Characters and full-width marks that only Chinese and Japanese write. */
const CHINESE = /[\p{Script=Han}，。：；？！（）「」《》【】、％～]/u;
const WRITES_CHINESE = ['ja-JP', 'zh-TW'];

/** What breaks a translation, in a few words: it would lose a value, a line or the blank before what follows. */
export function faultOf(source: string, text: string, tag: string): string | undefined {
  const english = EN_DICT[source] ?? text;
  if (!text) return 'it is empty';
  if (placeholdersOf(text) !== placeholdersOf(source))
    return `its placeholders are not ${placeholdersOf(source)}`;
  if (![linesOf(source), linesOf(english)].includes(linesOf(text))) return 'its line breaks differ';
  // Thai has no comma: a blank takes its place.
  if (tag !== 'th-TH' && ![edgesOf(source), edgesOf(english)].includes(edgesOf(text))) {
    return 'a blank at its edge is missing or too many';
  }
  if (!WRITES_CHINESE.includes(tag) && CHINESE.test(text) && !CHINESE.test(english))
    return 'it holds Chinese';
  return undefined;
}
