import { GLOSSARY } from './glossary/glossary';
import { builtInFallback, pinyinize, termDirective, termsInText, termTranslit } from './termForms';

test.each([
  ['《黄帝内经》', 'zh-TW', '《黄帝内经》'],
  ['《黄帝内经》', 'de-DE', 'Huángdì Nèijīng'],
  ['黄帝内经', 'ja-JP', 'フアンディ ネイジン'],
  ['《黄帝内经》', 'el-GR', 'Huángdì Nèijīng'],
  ['悟道', 'ko-KR', '우다오'],
  ['阴虚', 'ja-JP', 'yīn xū'],
  ['《气》', 'en-US', 'qì'],
  ['子午流注', 'en-US', 'zǐ wǔ liú zhù'],
  ['子午流注', 'ja-JP', 'ズーウー リュウジュー'],
  ['设置', 'en-US', '设置'],
])('%s is written for %s as %s', (term, tag, form) => {
  expect(termTranslit(term, tag)).toBe(form);
});

test.each([
  ['气虚质与气虚', 'qì xū zhì与qì xū'],
  ['心主神明', '心主神明'],
  ['阴阳虚', 'yīn yáng虚'],
  ['读《黄帝内经》、子午流注', '读Huángdì Nèijīng、Zǐwǔ Liúzhù'],
])('inside a text: %s', (text, written) => {
  expect(pinyinize(text, 'en-US')).toBe(written);
  expect(pinyinize(text, 'zh-TW')).toBe(text);
});

test('overlapping terms give way to the longer, then to the earlier one', () => {
  // The rule as it is told: term by term, each replaced everywhere.
  const termByTerm = [...GLOSSARY]
    .sort((a, b) => b.zh.length - a.zh.length)
    .filter(({ zh }) => zh.length > 1);
  const replaceInTurn = (text: string) =>
    termByTerm.reduce(
      (rest, { zh }) =>
        [zh, zh.replace(/[《》]/g, '')].reduce(
          (r, form) => r.replaceAll(form, termTranslit(zh, 'ja-JP')),
          rest,
        ),
      text,
    );
  const terms = GLOSSARY.map(({ zh }) => zh);
  for (const [place, first] of terms.entries()) {
    // Every term meets others whose characters may join with its own.
    const text =
      first +
      terms
        .filter((other) => other !== first && other[0] === first.at(-1))
        .join('')
        .slice(1) +
      terms[(place * 7) % terms.length];
    expect(pinyinize(text, 'ja-JP')).toBe(replaceInTurn(text));
  }
});

test('terms of a text are found longest first, and what they leave is read on', () => {
  const found = (text: string) => termsInText(text).map(({ zh }) => zh);
  expect(found('气虚质与气虚')).toEqual(['气虚质', '气虚']);
  expect(found('阴气虚质虚')).toEqual(['气虚质', '阴虚']);
  expect(found('《子午流注》和子午流注')).toEqual(['《子午流注》']);
  expect(found('')).toEqual([]);
});

test('an AI request names the language and shows how it writes terms', () => {
  expect(termDirective('zh-TW')).toBe('请用简体中文回复。中医与中国文化名词保持中文原字即可。');
  expect(termDirective('it-IT')).toMatch(
    /^Reply entirely in Italiano \(Italian\)\..* Hanyu Pinyin with tone marks only/,
  );
  expect(termDirective('hi-IN')).toContain('हुआंगदी नेइजिंग, लिंगशू, माई जिंग');
  expect(termDirective('xx')).toMatch(/^Reply entirely in English\..*Huángdì Nèijīng, Língshū, Mài Jīng/);
});

test('for want of an explanation the gloss serves in Chinese, and in no other language', () => {
  const title = GLOSSARY.find(({ zh }) => zh === '《灵枢》')!;
  expect(builtInFallback(title, 'zh-CN')).toContain('详见名词注释手册。在传统理论中');
  expect(builtInFallback(title, 'ja-JP')).toMatch(
    /^リンシュー \(Lingshu\) is a concept [^\u4e00-\u9fff]* a phonetic transcription/,
  );
});
