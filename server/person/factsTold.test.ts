import { factsTold } from './factsTold';

const FAMILY = [{ name: '小满', relation: '女儿' }];

/** What is certain stands as it is, what is asked about with a question mark. */
test.each([
  ['我对花生过敏，请帮我记下来', ['allergy 花生']],
  [
    '我对青霉素和海鲜过敏。我有高血压，在吃缬沙坦',
    ['allergy 青霉素', 'allergy 海鲜', 'disease 高血压', 'medicine 缬沙坦'],
  ],
  ['我花生过敏，早餐能吃什么？', ['allergy 花生']],
  ['我从小就有哮喘，去年做过胆囊切除手术', ['disease 哮喘', 'surgery 胆囊切除手术']],
  ['我得糖尿病十年了', ['disease 糖尿病']],
  ['我2017年得过肺炎，吃过华法林', ['disease 肺炎']],
  ['我糖尿病十年了', ['disease 糖尿病']],
  ['我高血压，能喝咖啡吗', ['disease 高血压']],
  ['我每天吃二甲双胍', ['medicine 二甲双胍']],
  ['我好像对芒果过敏', ['allergy 芒果?']],
  ['对花生过敏', ['allergy 花生?']],
  ['對花生過敏，記一下', ['allergy 花生']],
  ["I'm allergic to peanuts", ['allergy 花生?']],
  ['Can I eat nuts with an allergy?', []],
  ['我妈对虾过敏', []],
  ['小满对鸡蛋过敏，记一下', []],
  ['我妈有高血压，我没有', []],
  ['我没有糖尿病', []],
  ['我对花生不过敏', []],
  ['我怕得糖尿病', []],
  ['我是不是有糖尿病', []],
  ['如果我有痛风能喝酒吗', []],
  ['我又过敏了', []],
  ['我有点抑郁', []],
  ['我怀孕八周了，能吃螃蟹吗', ['disease 怀孕']],
  ['怀孕八周能吃螃蟹吗', ['disease 怀孕?']],
  ['我在喂奶', ['disease 哺乳期']],
  ['我在避孕期间', []],
  ['我怀孕的时候血糖高', []],
  ['孕妇能吃螃蟹吗', []],
  ['我想怀孕', []],
  ['我换季皮肤过敏', []],
  ['我有点感冒', []],
  ['我在吃药', []],
  ['过敏怎么办', []],
  ['最近总是睡不踏实', []],
])('%s', (text, facts) => {
  const told = factsTold(FAMILY, text).map(({ part, name, isSure }) => `${part} ${name}${isSure ? '' : '?'}`);
  expect(told).toEqual(facts);
});
