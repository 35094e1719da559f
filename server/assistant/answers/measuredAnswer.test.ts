import { noteHandReading } from '../../archive/handReadings';
import { forgottenRecords } from '../../core/records';
import { answerFor } from '../answerFor';

const ABROAD = [
  ['en-US', 'Is my blood pressure normal?', /^Blood pressure 186\/112 mmHg: very high/],
  ['de-DE', 'Wie ist mein Blutdruck heute?', /186\/112/],
  ['fr-FR', 'Comment est ma tension ?', /186\/112/],
  ['es-ES', '¿Cómo está mi presión hoy?', /186\/112/],
  ['pt-PT', 'Como está a minha tensão?', /186\/112/],
  ['ru-RU', 'Какое у меня давление сегодня?', /186\/112/],
  ['ar-SA', 'كيف ضغطي اليوم؟', /186\/112/],
  ['ja-JP', '今日の血圧はどうですか？', /186\/112/],
  ['ko-KR', '오늘 혈압 어때?', /186\/112/],
  ['th-TH', 'วันนี้ความดันเป็นอย่างไร', /186\/112/],
  ['vi-VN', 'Huyết áp của tôi thế nào?', /186\/112/],
  ['id-ID', 'Berapa tekanan darah saya?', /186\/112/],
  ['en-US', 'How can I lower my blood pressure?', /^(?!.*186)/],
] as const;

afterEach(() => jest.useRealTimers());

test('whoever asks how they were hears what their archive shows, also where it shows nothing', async () => {
  const own = forgottenRecords();
  const on = (day: number, hour: number) =>
    jest.useFakeTimers({ now: new Date(2026, 11, day, hour), doNotFake: ['nextTick', 'setImmediate'] });
  const measure = (systolic: number, diastolic: number) =>
    noteHandReading(own, 'bloodPressure', { systolic, diastolic });
  const ask = async (text: string) => (await answerFor({ own }, { text })).text.split('\n')[0];

  on(17, 20);
  measure(186, 112);
  expect(await ask('我血压正常吗')).toMatch(
    /^今天的血压是 186\/112 mmHg，重度偏高。坐下歇五分钟再测一次.*120/,
  );
  for (const [lang, text, told] of ABROAD) {
    expect((await answerFor({ own }, { text, lang })).text.split('\n')[0]).toMatch(told);
  }
  on(18, 8);
  measure(128, 82);
  expect(await ask('昨晚血压多少')).toMatch(/^昨天的血压是 186\/112/);
  // One calm morning doesn't end it.
  expect(await ask('今天血压怎么样')).toMatch(/128\/82 mmHg，正常.*连量七天/);
  on(31, 8);
  expect(await ask('我今天血压高不高')).toMatch(/^今天没有血压的记录.*12月18日的 128\/82/);
  expect(await ask('昨晚我睡了多久')).toMatch(/^昨晚没有睡眠的记录/);

  for (const text of ['血压多少正常', '我妈今天血压怎么样', '我血压高，能喝咖啡吗']) {
    expect(await ask(text)).not.toMatch(/128|186|没有血压/);
  }
});
