import { JA_DICT } from './dictionaries/jaJP';
import { loadLanguage } from './dictionaries/localeDicts';
import { tpl } from './tpl';
import { translate } from './translate';

jest.mock('./dictionaries/jaJP', () => ({ JA_DICT: { 保存: '保存する' } }));
jest.mock('./dictionaries/enUS', () => ({
  EN_DICT: { 保存: 'Save', 取消: 'Cancel', 气血: 'Qi & Blood', '暂无「真我」记录': 'No 真我 records' },
}));

test('a language shows Chinese until it is loaded', async () => {
  expect(translate('保存', 'ja-JP')).toBe('保存');
  await loadLanguage('ja-JP');
  expect(translate('保存', 'ja-JP')).toBe(JA_DICT['保存']);
});

test.each([
  ['', '后台保存', undefined, '后台保存'],
  ['zh-CN', '后台保存', undefined, '后台保存'],
  ['zh-TW', '后台保存', { 后台保存: 'x' }, '後台儲存'],
  ['ja-JP', '保存', { 保存: '残す' }, '残す'],
  ['ja-JP', '五行属', { 五行属: '五行は' }, '五行は'],
  ['ja-JP', '宜：', { '宜：': 'おすすめ： ' }, 'おすすめ：'],
  ['ja-JP', '取消', {}, 'Cancel'],
  ['fr-FR', '与「', { '与「': 'Oui ? Avec «' }, 'Oui\u00a0? Avec «\u00a0'],
  ['fr-FR', '」。同为', { '」。同为': '». Comme ' }, '\u00a0». Comme '],
  ['fr-CA', '保存', undefined, 'Save'],
  ['en-US', '气血', undefined, 'Qi & Blood'],
  ['fr-FR', '气血', undefined, 'Qi et sang'],
  ['en-US', '气虚质', undefined, 'qì xū zhì'],
  ['en-US', '《黄帝内经》', undefined, 'Huángdì Nèijīng'],
  ['en-US', '没有此文，只有气虚质', undefined, '没有此文，只有气虚质'],
  ['en-US', '暂无「真我」记录', undefined, 'No Zhēnwǒ records'],
  ['en-US', 'constructor', {}, 'constructor'],
  ['it-IT', '日', undefined, 'Giorno'],
])('%s shows %s with the pack %j as %s', async (tag, text, pack, shown) => {
  await loadLanguage(tag);
  expect(translate(text, tag, pack)).toBe(shown);
});

test('placeholders are filled after translation, each once', () => {
  const t = (text: string) => text.replace('当前', 'now');
  expect(tpl(t, '当前 {v} {n} {v-1} {toString} {empty}', { v: '{n}当前', n: 3, empty: '' })).toBe(
    'now {n}当前 3 {v-1} {toString} ',
  );
});
