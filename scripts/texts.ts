// The app's texts in its other languages, for whoever translates them.
//   npm run texts                          how much each language still lacks
//   npm run texts -- next fr-FR [100]      texts that it lacks: number, Chinese, English
//   npm run texts -- put fr-FR FILE        takes lines of "number<TAB>translation"; a broken one is named and left out
// A number with an "s" is a text that the service says; `next` gives them when the app's own are done.
// "\n" is a line break, "␣" a blank at the edge of a text. Numbers hold as long as no text was added: put before the next pull.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { LOCALE_DICTS } from '@/i18n/dictionaries/localeDicts';
import { faultOf } from '@/i18n/dictionaries/textFaults';
import type { UiDictionary } from '@/i18n/dictionaries/uiDictionary';
import { ownRows } from '../server/languages/ownRows';

const [action, tag = '', given] = process.argv.slice(2);

const shown = (text: string) =>
  text.replaceAll('\n', '\\n').replace(/^ +| +$/g, (blanks) => '␣'.repeat(blanks.length));
const typed = (text: string) => text.replaceAll('\\n', '\n').replaceAll('␣', ' ');

/** The texts of the app and those of the service, each with a file for every language. */
const KINDS = [
  { mark: '', name: 'app', english: EN_DICT, folder: 'src/i18n/dictionaries' },
  { mark: 's', name: 'service', english: ownRows(), folder: 'server/languages' },
].map(({ english, folder, ...kind }) => {
  const texts = Object.keys(english);
  const fileOf = (language: string) => path.join(folder, `${language}.json`);
  const read = (language: string): UiDictionary =>
    existsSync(fileOf(language)) ? JSON.parse(readFileSync(fileOf(language), 'utf8')) : {};
  return { ...kind, english, texts, fileOf, read };
});

function fail(words: string): never {
  console.error(words);
  process.exit(2);
}

// Traditional Chinese is written from the source.
const LANGUAGES = Object.keys(LOCALE_DICTS).filter((language) => !['en-US', 'zh-TW'].includes(language));
if (action && !LANGUAGES.includes(tag)) fail(`There is no table for "${tag}".`);

if (!action) {
  for (const language of LANGUAGES) {
    const parts = KINDS.map(({ name, texts, read }) => {
      const table = read(language);
      const lacks = texts.filter((text) => !table[text]).length;
      return `${name} ${Math.floor((1 - lacks / texts.length) * 100)} %, ${lacks} texts to go`;
    });
    console.log(`${language}  ${parts.join('; ')}`);
  }
} else if (action === 'next') {
  const rows = KINDS.flatMap(({ mark, english, texts, read }) => {
    const table = read(tag);
    return texts.flatMap((text, index) =>
      table[text] ? [] : [[`${mark}${index + 1}`, shown(text), shown(english[text])]],
    );
  });
  for (const row of rows.slice(0, Number(given ?? 100))) console.log(row.join('\t'));
} else if (action === 'put' && given) {
  const lines = readFileSync(given, 'utf8').split(/\r?\n/).filter(Boolean);
  const tables = KINDS.map((kind) => ({ ...kind, table: { ...kind.read(tag) } as Record<string, string> }));
  for (const line of lines) {
    const [number, ...words] = line.split('\t');
    const [, mark, place] = /^(s?)(\d+)$/.exec(number) ?? [];
    const kind = tables.find((one) => one.mark === mark);
    const source = kind?.texts[Number(place) - 1];
    const text = typed(words.join('\t'));
    const fault =
      kind && source
        ? faultOf(source, text, tag, mark ? kind.english[source] : undefined)
        : 'there is no such number';
    if (fault) console.log(`${number}: ${fault}`);
    else kind!.table[source!] = text;
  }
  for (const { table, texts, fileOf, read } of tables) {
    const inOrder = [...texts, ...Object.keys(table)].filter((text) => table[text]);
    const rows = Object.fromEntries(inOrder.map((text) => [text, table[text]]));
    const before = read(tag);
    if (inOrder.every((text) => before[text] === table[text])) continue;
    writeFileSync(fileOf(tag), `${JSON.stringify(rows, null, 2)}\n`);
    console.log(`${Object.keys(rows).length - Object.keys(before).length} new texts in ${fileOf(tag)}`);
  }
} else fail('npm run texts [-- next TAG [ROWS] | put TAG FILE]');
