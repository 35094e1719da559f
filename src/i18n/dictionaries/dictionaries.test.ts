import { LOCALE_DICTS } from './localeDicts';

test('a translated text keeps the placeholders of its source', async () => {
  const placeholders = (text: string) => [...text.matchAll(/\{\w+\}/g)].sort().join();
  for (const load of Object.values(LOCALE_DICTS)) {
    const texts = Object.entries(await load());
    expect(texts.filter(([source, text]) => !text || placeholders(source) !== placeholders(text))).toEqual(
      [],
    );
  }
});
