/*
 * Checks that a blend is answered only when the first line of the text is the fixed question: the
 * same blend under other words gives undefined.
 */
import { AROMA_QUESTION } from '@/aroma/aromaQuestion';
import { aromaAnswer } from './aromaAnswer';
import type { Question } from './answer';

test('whoever asks about their blend hears what its oils ask them to take care of', async () => {
  const answerTo = async (text: string) =>
    (await aromaAnswer({ text, person: {} } as Question, 'zh-CN'))?.text;
  const blend = '今日香方：依兰 1 滴、葡萄柚 2 滴，加入甜杏仁油。';
  expect(await answerTo(`${AROMA_QUESTION}\n${blend}`)).toMatch(/使用禁忌[^]*避免日晒[^]*精油会让猫中毒/);
  expect(await answerTo(`精油怎么用\n${blend}`)).toBeUndefined();
});
