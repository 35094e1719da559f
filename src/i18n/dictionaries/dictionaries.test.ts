import { globSync } from 'node:fs';
import path from 'node:path';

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
