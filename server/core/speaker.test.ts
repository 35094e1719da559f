import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { speakerOf } from './speaker';

const ENGLISH = {
  宜扩香: 'For a diffuser',
  '今日{element}行 {value}，最弱': '{element} is at {value}, the lowest',
};
const REPLY = { element: '木', note: '宜扩香', reason: '今日木行 12，最弱', label: '保存' };

test.each([
  [undefined, '木行最弱', REPLY],
  ['zh-TW', '木行最弱', REPLY],
  ['en-US', 'Wood is lowest', { ...REPLY, note: 'For a diffuser', reason: 'Wood is at 12, the lowest' }],
  ['de-DE', 'Wood is lowest', { ...REPLY, note: 'For a diffuser', reason: 'Wood is at 12, the lowest' }],
])('whoever reads %s is told “%s”', async (language, said, reply) => {
  await loadLanguage(language ?? '');
  const speaker = speakerOf(
    { header: () => language },
    { ...ENGLISH, '{element}行最弱': '{element} is lowest' },
  );
  expect(speaker.say('{element}行最弱', { element: '木' })).toBe(said);
  expect(speaker.all(REPLY)).toEqual(reply);
});
