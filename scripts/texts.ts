// The app's texts in its other languages, for whoever words or translates them.
//   npm run texts                          how much each language still lacks
//   npm run texts -- next fr-FR [100]      texts that it lacks: number, Chinese, English; of one kind: next it-IT 200 terms
//   npm run texts -- show fr-FR WORD…      texts that it has, by a word in any of the three: their translation comes last
//   npm run texts -- put fr-FR FILE        takes lines of "number<TAB>translation", and those of `show`, corrected;
//                                          a broken one is named and left out
//   npm run texts -- medical WORD          all that is said of a medicine, an illness or a complaint, for a physician to check
//   npm run texts -- move "OLD" "NEW"      rewords a Chinese text in the code and in all tables: translations stay
// A number with an "s" is a text that the service says, one with a "t" a term that stands alone: its own word is wanted; `next` gives them when the app's own are done.
// "\n" is a line break, "␣" a blank at the edge of a text. Numbers hold as long as no text was added: put before the next pull.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { execFileSync } from 'node:child_process';
import * as prettier from 'prettier';

import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { LOCALE_DICTS } from '@/i18n/dictionaries/localeDicts';
import { faultOf } from '@/i18n/dictionaries/textFaults';
import type { UiDictionary } from '@/i18n/dictionaries/uiDictionary';
import { TERM_ROWS } from '@/i18n/terms/termRows';
import { ownRows } from '../server/testing/ownRows';
import { movedText } from './movedText';

const [action, tag = '', ...more] = process.argv.slice(2);
const [given] = more;

const MOST_NEAR = 20;

const shown = (text: string) =>
  text.replaceAll('\n', '\\n').replace(/^ +|(?<! ) +$/g, (blanks) => '␣'.repeat(blanks.length));
const typed = (text: string) => text.replaceAll('\\n', '\n').replaceAll('␣', ' ');

/** The texts of the app and those of the service, each with a file for every language. */
const KINDS = [
  { mark: '', name: 'app', english: EN_DICT, folder: 'src/i18n/dictionaries' },
  { mark: 's', name: 'service', english: ownRows(), folder: 'server/languages' },
  { mark: 't', name: 'terms', english: TERM_ROWS, folder: 'src/i18n/terms' },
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
const NEEDS_NO_LANGUAGE = ['move', 'medical'];
if (action && !NEEDS_NO_LANGUAGE.includes(action) && !LANGUAGES.includes(tag))
  fail(`There is no table for "${tag}".`);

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
  const [, only] = more;
  const rows = KINDS.filter(({ name }) => !only || name === only).flatMap(
    ({ mark, english, texts, read }) => {
      const table = read(tag);
      return texts.flatMap((text, index) =>
        table[text] ? [] : [[`${mark}${index + 1}`, shown(text), shown(english[text])]],
      );
    },
  );
  for (const row of rows.slice(0, Number(given ?? 100))) console.log(row.join('\t'));
} else if (action === 'show' && given) {
  const words = more.map((word) => typed(word).toLowerCase());
  for (const { mark, english, texts, read } of KINDS) {
    const table = read(tag);
    for (const [index, text] of texts.entries()) {
      const row = [text, english[text], table[text] ?? ''];
      if (table[text] && words.some((word) => row.some((cell) => cell.toLowerCase().includes(word))))
        console.log([`${mark}${index + 1}`, ...row.map(shown)].join('\t'));
    }
  }
} else if (action === 'medical' && tag) {
  const { medicalPage } = await import('./medicalPage');
  console.log(medicalPage(tag));
} else if (action === 'move' && tag && given) {
  await move(typed(tag), typed(given));
} else if (action === 'put' && given) {
  const lines = readFileSync(given, 'utf8').split(/\r?\n/).filter(Boolean);
  const tables = KINDS.map((kind) => ({ ...kind, table: { ...kind.read(tag) } as Record<string, string> }));
  for (const line of lines) {
    const [number, ...cells] = line.split('\t');
    const [, mark, place] = /^([st]?)(\d+)$/.exec(number) ?? [];
    const kind = tables.find((one) => one.mark === mark);
    const source = kind?.texts[Number(place) - 1];
    // A row of `show` has its Chinese and its English before the translation.
    const text = typed(cells.length === 3 ? cells[2] : cells.join('\t'));
    const fault =
      kind && source
        ? faultOf(source, text, tag, mark ? kind.english[source] : undefined)
        : 'there is no such number';
    if (fault) console.log(`${number}: ${fault}`);
    else kind!.table[source!] = text;
  }
  for (const { mark, table, texts, fileOf, read } of tables) {
    const before = read(tag);
    const changed = texts.filter((text) => table[text] !== before[text]);
    if (!changed.length) continue;
    // Of the service some languages also have what needs no words in English, as the order of two values.
    const inOrder = [...texts, ...(mark ? Object.keys(table) : [])].filter((text) => table[text]);
    const rows = Object.fromEntries(inOrder.map((text) => [text, table[text]]));
    writeFileSync(fileOf(tag), `${JSON.stringify(rows, null, 2)}\n`);
    console.log(`${changed.length} texts written in ${fileOf(tag)}`);
  }
} else fail('npm run texts [-- next TAG [ROWS] | show TAG WORD… | put TAG FILE | move "OLD" "NEW"]');

/** Everything is made before anything is written: a move that cannot be whole changes nothing. */
async function move(from: string, to: string) {
  const kinds = KINDS.filter(({ english }) => Object.hasOwn(english, from));
  const refuse = (why: string, places: readonly string[] = []) =>
    fail([`Nothing was changed: ${why}`, ...places.map((place) => `  ${place}`)].join('\n'));
  if (from === to) refuse('both are the same text.');
  if (!kinds.length) refuse('no English table has this text as a whole.');
  if (KINDS.some(({ english }) => Object.hasOwn(english, to)))
    refuse(
      'the other text exists, with translations of its own. Write it in the code by hand, and take the old one out of the English tables.',
    );

  const tables = KINDS.flatMap(({ english, fileOf, read }) =>
    Object.keys(LOCALE_DICTS).flatMap((language) => {
      const table = read(language);
      if (!Object.hasOwn(table, from)) return [];
      const rows = Object.entries(table)
        .filter(([text]) => text !== to)
        .map(([text, own]) => [text === from ? to : text, own]);
      const fault = faultOf(to, table[from], language, english[from]);
      const code = `${JSON.stringify(Object.fromEntries(rows), null, 2)}\n`;
      return [{ file: fileOf(language), code, fault: fault && `${language}: ${fault}` }];
    }),
  );
  const faults = [faultOf(to, from, 'zh-TW'), ...tables.map(({ fault }) => fault)].filter((fault) => !!fault);
  if (faults.length) refuse('the translations would not fit the new text.', faults as string[]);

  const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.ts', '*.tsx', '*.txt'])
    .toString()
    .split('\n')
    .filter((file) => file && existsSync(file))
    .map((file) => ({ file, code: readFileSync(file, 'utf8') }));
  const [english, code] = [true, false].map((isTable) =>
    files.filter(({ file }) => /^(src\/i18n\/dictionaries\/en|server\/english)\//.test(file) === isTable),
  );
  const moved = (some: typeof files, text = from, next = to) =>
    some.map(({ file, code }) => ({ file, ...movedText(file, code, text, next) }));
  const placesOf = (some: ReturnType<typeof moved>, key: 'changed' | 'near') =>
    some.flatMap((one) => one[key].map((line) => `${one.file}:${line}`));

  const [keys, uses] = [moved(english), moved(code)];
  const [changed, near] = [placesOf(uses, 'changed'), placesOf(uses, 'near')];
  if (!placesOf(keys, 'changed').length) refuse('its row in the English tables is made by code.', near);
  // Where it stands only within longer texts, somebody words those by hand first.
  const isWorded = () => moved(code, to, from).some((one) => one.changed.length + one.near.length);
  if (!changed.length && !isWorded())
    refuse('no code writes this text as a whole. Reword it there by hand, then move it again.', near);

  const written = [...keys, ...uses].filter((one) => one.changed.length);
  const formatted = await Promise.all(
    written.map(async ({ file, code }) => ({
      file,
      code: file.endsWith('.txt')
        ? code
        : await prettier.format(code, { ...(await prettier.resolveConfig(file)), filepath: file }),
    })),
  );
  for (const { file, code } of [...formatted, ...tables]) writeFileSync(file, code);

  console.log(`Changed in ${tables.length} tables and at`);
  for (const place of [...placesOf(keys, 'changed'), ...changed]) console.log(`  ${place}`);
  if (near.length) console.log('Left alone, for it stands within a longer text there or in a pattern:');
  for (const place of near.slice(0, MOST_NEAR)) console.log(`  ${place}`);
  if (near.length > MOST_NEAR) console.log(`  and ${near.length - MOST_NEAR} more`);
}
