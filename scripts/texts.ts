// The app's texts in its other languages, for whoever translates them.
//   npm run texts                          how much each language still lacks
//   npm run texts -- next fr-FR [100]      texts that it lacks: number, Chinese, English
//   npm run texts -- put fr-FR FILE        takes lines of "number<TAB>translation"; a broken one is named and left out
// "\n" is a line break, "␣" a blank at the edge of a text. Numbers hold as long as no text was added: put before the next pull.
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { LOCALE_DICTS } from '@/i18n/dictionaries/localeDicts';
import { faultOf } from '@/i18n/dictionaries/textFaults';
import type { UiDictionary } from '@/i18n/dictionaries/uiDictionary';

const TEXTS = Object.keys(EN_DICT);
const [action, tag = '', given] = process.argv.slice(2);

const shown = (text: string) =>
  text.replaceAll('\n', '\\n').replace(/^ +| +$/g, (blanks) => '␣'.repeat(blanks.length));
const typed = (text: string) => text.replaceAll('\\n', '\n').replaceAll('␣', ' ');

const load = (language: string): Promise<UiDictionary> => {
  if (!Object.hasOwn(LOCALE_DICTS, language) || language === 'en-US')
    fail(`There is no table for "${language}".`);
  return LOCALE_DICTS[language as keyof typeof LOCALE_DICTS]();
};

function fail(words: string): never {
  console.error(words);
  process.exit(2);
}

if (!action) {
  for (const [language, loadTable] of Object.entries(LOCALE_DICTS)) {
    const table = await loadTable();
    const lacks = TEXTS.filter((text) => !table[text]).length;
    console.log(`${language}  ${Math.round((1 - lacks / TEXTS.length) * 100)} %, ${lacks} texts to go`);
  }
} else if (action === 'next') {
  const table = await load(tag);
  const rows = TEXTS.flatMap((text, index) =>
    table[text] ? [] : [[index + 1, shown(text), shown(EN_DICT[text])]],
  );
  for (const row of rows.slice(0, Number(given ?? 100))) console.log(row.join('\t'));
} else if (action === 'put' && given) {
  const table: Record<string, string> = { ...(await load(tag)) };
  const before = Object.keys(table).length;
  for (const line of readFileSync(given, 'utf8').split(/\r?\n/).filter(Boolean)) {
    const [number, ...words] = line.split('\t');
    const source = TEXTS[Number(number) - 1];
    const text = typed(words.join('\t'));
    const fault = source ? faultOf(source, text, tag) : 'there is no such number';
    if (fault) console.log(`${number}: ${fault}`);
    else table[source] = text;
  }
  const inOrder = [...TEXTS, ...Object.keys(table)].filter((text) => table[text]);
  const file = path.resolve('src/i18n/dictionaries', `${tag}.json`);
  const rows = Object.fromEntries(inOrder.map((text) => [text, table[text]]));
  writeFileSync(file, `${JSON.stringify(rows, null, 2)}\n`);
  console.log(`${Object.keys(rows).length - before} new texts in ${path.relative('.', file)}`);
} else fail('npm run texts [-- next TAG [ROWS] | put TAG FILE]');
