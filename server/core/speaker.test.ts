import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { speakerOf } from './speaker';

const ENGLISH = {
  宜扩香: 'For a diffuser',
  '连着 {n} 天': '{n} days in a row',
  '{mother}生{element}': '{mother} feeds {element}',
};
const REPLY = { element: '木', note: '宜扩香', reason: '连着 12 天', label: '口舌生疮' };

test.each([
  [undefined, '木行最弱', REPLY],
  ['zh-TW', '木行最弱', REPLY],
  ['en-US', 'Wood is lowest', { ...REPLY, note: 'For a diffuser', reason: '12 days in a row' }],
  // Elsewhere a term that stands alone is written by its sound.
  ['de-DE', 'mù is lowest', { ...REPLY, note: 'For a diffuser', reason: '12 days in a row' }],
])('whoever reads %s is told “%s”', async (language, said, reply) => {
  await loadLanguage(language ?? '');
  const speaker = speakerOf(
    { header: () => language },
    { ...ENGLISH, '{element}行最弱': '{element} is lowest' },
  );
  expect(speaker.say('{element}行最弱', { element: '木' })).toBe(said);
  expect(speaker.all(REPLY)).toEqual(reply);
});
