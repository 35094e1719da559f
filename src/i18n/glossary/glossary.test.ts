import { classicByZh, CLASSIC_TERMS } from './classicTerms';
import { CULTURE_TERMS } from './cultureTerms';
import { GLOSSARY_DETAIL_EN } from './detailsEn';
import { GLOSSARY_DETAIL_ZH } from './detailsZh';
import { cultureByZh, findTerm, GLOSSARY, glossaryByCat, searchGlossary, termsIn } from './glossary';
import { GLOSSARY_CATS } from './glossaryEntry';
import { withoutTones } from './translitTerm';

const terms = (entries: readonly { zh: string }[]) => entries.map(({ zh }) => zh);
const TONE = /[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]/gi;

// The tables are mended by hand: these catch a lost row, a forgotten tone and a column that slipped.
describe('the tables', () => {
  test('hold every term once, in groups of a fixed size', () => {
    expect(new Set(terms(GLOSSARY)).size).toBe(280);
    expect(GLOSSARY_CATS.map(({ key }) => glossaryByCat(key).length)).toEqual([
      20, 14, 9, 27, 18, 16, 24, 10, 20, 17, 32, 41, 32,
    ]);
  });

  test('give every character a syllable with its tone, and every term a plain name and a gloss', () => {
    const wrong = GLOSSARY.filter(
      ({ zh, py, en, gloss }) =>
        py.match(TONE)?.length !== zh.replace(/[《》]/g, '').length ||
        !/^[\x20-\x7e]+$/.test(en) ||
        !/^[\u4e00-\u9fff《].{6,}/.test(gloss),
    );
    expect(terms(wrong)).toEqual([]);
  });

  test('spell classics and culture terms in every script, word by word', () => {
    const scripts = {
      'ja-JP': /^[ァ-ヶー ]+$/,
      'ko-KR': /^[가-힣 ]+$/,
      'ru-RU': /^[а-яё ]+$/i,
      'th-TH': /^[\u0e00-\u0e7f ]+$/,
      'ar-SA': /^[\u0600-\u06ff ]+$/,
    };
    const wrong = [...CLASSIC_TERMS, ...CULTURE_TERMS].filter(({ py, translit }) =>
      Object.entries(scripts).some(
        ([tag, script]) =>
          !script.test(translit[tag]) ||
          // Russian writes some titles of books as more words than pinyin does.
          (tag !== 'ru-RU' && translit[tag].split(' ').length !== py.split(' ').length),
      ),
    );
    expect(terms(wrong)).toEqual([]);
  });

  test('explain every term at length in both languages, each explanation opening with its term', () => {
    const wrong = GLOSSARY.filter(({ zh, py, en }) => {
      const name = en.replace(/ \(.*/, '');
      // Titles and the words of culture have their sound for an English name.
      const named = name === withoutTones(py) ? py : `${py}，${name}`;
      const [chinese, english] = [GLOSSARY_DETAIL_ZH[zh], GLOSSARY_DETAIL_EN[zh]];
      return (
        !chinese?.startsWith(`${zh}（${named}）`) ||
        !/^[ ,]/.test(english?.replace(`${py} (${name})`, '') ?? '') ||
        /[\u3000-\u9fff]/.test(english)
      );
    });
    expect(terms(wrong)).toEqual([]);
    expect(
      [...Object.keys(GLOSSARY_DETAIL_ZH), ...Object.keys(GLOSSARY_DETAIL_EN)].filter((zh) => !findTerm(zh)),
    ).toEqual([]);
  });
});

test.each([
  ['气虚质的人，气不足', ['气虚质', '气']],
  ['火土木，又是木', ['木', '火', '土']],
  // What stood on the two sides of a found term does not become a term.
  ['阴气虚质虚', ['气虚质']],
  ['读《黄帝内经》，再读黄帝内经', ['《黄帝内经》']],
  ['《子午流注》讲子午流注', ['《子午流注》', '子午流注']],
  ['《黄帝内经·灵枢》', ['《黄帝内经》', '《灵枢》']],
  ['', []],
  [undefined, []],
])('the terms in %j', (text, expected) => {
  expect(terms(termsIn(text))).toEqual(expected);
});

test('a title is found with and without its marks, a plain term only as it is written', () => {
  expect(findTerm('黄帝内经')).toBe(findTerm('《黄帝内经》'));
  expect([findTerm('子午流注')?.cat, findTerm('《子午流注》')?.cat]).toEqual(['time', 'classic']);
  expect([findTerm('《气》'), findTerm(' 气 ')]).toEqual([undefined, undefined]);
  expect(classicByZh('黄帝内经》')?.zh).toBe('《黄帝内经》');
  expect([classicByZh('黄帝'), classicByZh('《素问》《灵枢》')]).toEqual([undefined, undefined]);
  expect([cultureByZh('《悟道》')?.zh, cultureByZh('气')]).toEqual(['悟道', undefined]);
});

test.each([
  [' Heart ', ['心']],
  ['ST36', ['足三里']],
  ['13:00', ['午时', '未时']],
  ['\u3000', terms(GLOSSARY)],
])('searching for %j', (query, expected) => {
  expect(terms(searchGlossary(query))).toEqual(expected);
});
