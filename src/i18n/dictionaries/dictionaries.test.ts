import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { termTranslit } from '../termForms';
import { LOCALE_DICTS } from './localeDicts';
import type { UiDictionary } from './uiDictionary';

const ENGLISH_FILES = globSync('en/*.ts', { cwd: __dirname });

test('a translated text keeps the placeholders of its source', async () => {
  const placeholders = (text: string) => [...text.matchAll(/\{\w+\}/g)].sort().join();
  for (const load of Object.values(LOCALE_DICTS)) {
    const texts = Object.entries(await load());
    expect(texts.filter(([source, text]) => !text || placeholders(source) !== placeholders(text))).toEqual(
      [],
    );
  }
});

test('a text that two features share has one English text', async () => {
  const merged = await LOCALE_DICTS['en-US']();
  for (const file of ENGLISH_FILES) {
    const [texts] = Object.values((await import(path.join(__dirname, file))) as Record<string, UiDictionary>);
    expect(Object.entries(texts).filter(([source, text]) => merged[source] !== text)).toEqual([]);
  }
});

test('every text of the app has an English one', async () => {
  const english = await LOCALE_DICTS['en-US']();
  const src = path.resolve('src');
  const missing = globSync('**/*.{ts,tsx}', { cwd: src })
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => textsShownBy(readFileSync(path.join(src, file), 'utf8')))
    .filter((text) => !Object.hasOwn(english, text) && termTranslit(text, 'en-US') === text);
  expect([...new Set(missing)]).toEqual([]);
});

/** The Chinese texts that stand as such in calls of the three translation functions. */
function textsShownBy(code: string): string[] {
  const literal = /'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*"/g;
  const call = new RegExp(`\\b(?:t|tg|tpl)\\(((?:${literal.source}|[^'"()])*)`, 'g');
  return [...code.matchAll(call)]
    .flatMap(([, argument]) => argument.match(literal) ?? [])
    .filter((text) => /\p{Script=Han}/u.test(text))
    .map((text) => text.slice(1, -1).replaceAll('\\n', '\n').replace(/\\(.)/g, '$1'));
}
