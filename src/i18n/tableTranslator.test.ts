import italian from './dictionaries/it-IT.json';
import romanian from './dictionaries/ro-RO.json';
import { tableTranslator } from './tableTranslator';

test('a language that has a text in pieces says it whole', () => {
  const texts = ['{n} 分钟前', '{n} 天前', '{n} 台已连接', '确定要删除"{title}"吗？'];
  expect(texts.map((text) => tableTranslator('it-IT', italian)(text))).toEqual([
    '{n} min fa',
    '{n} giorni fa',
    '{n} connessi',
    'Elimina “{title}”?',
  ]);
  expect(tableTranslator('ro-RO', romanian)('{n} 小时前')).toBe('acum {n} ore');
});
