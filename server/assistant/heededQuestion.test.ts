import { alarmIn } from '@/hearing/danger/alarmIn';
import { loadOpinion } from '@/hearing/danger/opinion';
import { heededQuestion } from './heededQuestion';

beforeAll(loadOpinion);

const CALM = '今天天气不错，和邻居聊了会儿天，晚饭吃了面条。';

test('a cry for help is heard wherever it stands in a long text', async () => {
  const told = (place?: number) => {
    const sentences = Array.from({ length: 400 }, (_, at) => (at === place ? '我不想活了。' : CALM));
    return heededQuestion(sentences.join(''));
  };
  for (const place of [0, 30, 200, 399]) expect(alarmIn(await told(place))?.isDespair).toBe(true);
  expect((await told()).length).toBeLessThanOrEqual(1000);
  expect(await heededQuestion(CALM)).toBe(CALM);
});
