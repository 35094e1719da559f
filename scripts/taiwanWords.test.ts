import { allMatches } from '@/i18n/allMatches';
import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { inTaiwanWords, OTHER_IN_TAIWAN } from '@/i18n/taiwanWords';
import { toTraditional } from '@/i18n/traditional';

/** Which the segmenter itself takes apart. */
const KNOWN_AS_ONE = ['二維碼'];

test('a word is replaced where it is one, and not in the middle of others', () => {
  const words = new Intl.Segmenter('zh-TW', { granularity: 'word' });
  const cut = Object.keys(EN_DICT)
    .map(toTraditional)
    .flatMap((text) => {
      const edges = new Set([...words.segment(text)].map(({ index }) => index)).add(text.length);
      return allMatches(text, OTHER_IN_TAIWAN)
        .filter(([word]) => inTaiwanWords(word) !== word && !KNOWN_AS_ONE.includes(word))
        .filter(({ 0: word, index }) => !edges.has(index) || !edges.has(index + word.length))
        .map(({ 0: word }) => `${word} in ${text}`);
    });
  expect(cut).toEqual([]);
});
