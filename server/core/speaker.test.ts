import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { speakerOf } from './speaker';

const ENGLISH = {
  宜扩香: 'For a diffuser',
  '连着 {n} 天': '{n} days in a row',
  '把「{matter}」记到 {n} 月': 'Note “{matter}” for month {n}',
  '照{ground}换下了：{names}': 'Replaced: {names}',
  '{mother}生{element}': '{mother} feeds {element}',
  '{element}行最弱': '{element} is lowest',
  平地一块: 'some level ground',
};
const REPLY = {
  element: '木',
  note: '宜扩香',
  reason: '连着 12 天',
  joined: '连着 12 天；宜扩香。',
  replaced: '照「花生」换下了：宜扩香、平地一块',
  label: '口舌生疮',
  own: '宜扩香、我的',
  quoted: '把「我的」记到 12 月',
  times: '连着 07:30、21:30 天',
};
const TOLD = {
  ...REPLY,
  note: 'For a diffuser',
  reason: '12 days in a row',
  joined: '12 days in a row; For a diffuser.',
  replaced: 'Replaced: For a diffuser, some level ground',
  // Somebody's own words stay.
  quoted: 'Note “我的” for month 12',
  times: '07:30, 21:30 days in a row',
};

const IN_TRADITIONAL = {
  ...REPLY,
  note: '宜擴香',
  reason: '連著 12 天',
  joined: '連著 12 天；宜擴香。',
  quoted: '把「我的」記到 12 月',
  times: '連著 07:30、21:30 天',
};

test.each([
  [undefined, '木行最弱', REPLY],
  ['zh-TW', '木行最弱', IN_TRADITIONAL],
  ['en-US', 'Wood is lowest', TOLD],
  // Elsewhere a term that stands alone is the language's own word.
  ['de-DE', 'Holz is lowest', TOLD],
])('whoever reads %s is told “%s”', async (language, said, reply) => {
  await loadLanguage(language ?? '');
  const speaker = speakerOf({ header: () => language }, ENGLISH);
  expect(speaker.say('{element}行最弱', { element: '木' })).toBe(said);
  expect(speaker.all(REPLY)).toEqual(reply);
  expect(speaker.heard(reply.note, ['连着 {n} 天', '宜扩香'])).toBe('宜扩香');
});

test('what was said in Japanese is not taken for Chinese', async () => {
  await loadLanguage('ja-JP');
  const { say, all } = speakerOf({ header: () => 'ja-JP' }, ENGLISH);
  const said = say('{mother}生{element}', { mother: '土', element: '金' });
  expect([said, all({ said }), say('、')]).toEqual([expect.stringMatching(/を生む$/), { said }, '、']);
});
