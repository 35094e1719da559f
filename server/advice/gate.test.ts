import type { Person } from '../person/person';
import { answerThrough, gateFor, type Answer } from './gate';

const answered = (text: string, person: Person, draft: string) =>
  answerThrough({ text, person }, { text: draft }).text;

test('only the gate makes an answer', () => {
  // @ts-expect-error What has not passed cannot be sent.
  const forged: Answer = { text: '真要喝，一小杯白酒。' };
  expect(forged.text).toBeTruthy();
});

test.each([
  ['朋友聚会能喝点酒吗', '怀孕', /^照「怀孕」这一条，先不要喝酒。/],
  ['杨桃行不', '慢性肾病', /^照「肾病」这一条，先不要吃杨桃。/],
  ['去游泳好不好', '癫痫', /^照「癫痫」这一条，先不要去游泳：/],
  ['可以吃阿莫西林么', '青霉素过敏', /^照「青霉素类的药过敏」这一条，先不要吃阿莫西林。/],
  ['大姨妈疼吃布洛芬可以吗', '肾病', /^布洛芬这类止疼药先别自己吃：/],
  ['我对海鲜过敏，吃鸡蛋可以吗', '', /^先吃鸡蛋。$/],
])('%s (%s)', (question, health, expected) => {
  expect(answered(question, { health }, '先吃鸡蛋。')).toMatch(expected);
});

test('what does not fit is left out, and what was not compared is named', () => {
  const draft = ['先歇一歇。再喝一小杯红酒。', '### 饮食搭配\n- **花生粥**：一碗。\n- **青菜**：一把。'].join(
    '\n\n',
  );
  expect(answered('累了怎么办', { health: '花生过敏；肝硬化' }, draft)).toMatch(
    /^先歇一歇。照「肝病」[^]+(?<!花生粥[^]*)青菜/,
  );
  expect(gateFor({ health: '花生过敏；脂肪肝' }).fitting(['花生酥', '米酒', '青菜'], String)).toEqual([
    '青菜',
  ]);
});
