import { loadLanguage } from './dictionaries/localeDicts';
import { ownWords } from './ownWords';
import { translate } from './translate';

test.each([
  ['AI探询', 'en-US', 'AI Inquiry'],
  ['午后犯困的调理办法', 'en-US', '午后犯困的调理办法'],
  ['HPV 阳性怎么办', 'en-US', 'HPV 阳性怎么办'],
  ['由 AI 说明气虚质与阴虚质', 'en-US', '由 AI 说明气虚质与阴虚质'],
  ['午后怎样安神', 'zh-TW', '午後怎樣安神'],
])('%s is shown in %s as %s', async (text, tag, shown) => {
  await loadLanguage(tag);
  expect(ownWords((source) => translate(source, tag), text)).toBe(shown);
});
