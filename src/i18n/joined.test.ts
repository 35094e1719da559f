import { loadLanguage } from './dictionaries/localeDicts';
import { said } from './joined';
import { translate } from './translate';

test('a full stop stands inside or outside of a quotation as the language has it', async () => {
  const quoteIn = async (tag: 'en-US' | 'ru-RU', text: string) => {
    await loadLanguage(tag);
    return said((source) => translate(source, tag), text);
  };
  expect(await quoteIn('en-US', 'Yes.')).toBe('“Yes.”');
  expect(await quoteIn('ru-RU', 'Да.')).toBe('«Да».');
  expect(await quoteIn('ru-RU', 'Да...')).toBe('«Да...»');
});
