import { refusalFor } from './refusalFor';

test.each([
  ['de-DE', '没有找到这条记录', 'Diesen Eintrag gibt es nicht mehr'],
  ['de-DE', '体重应在 20–300 kg 之间', 'Gewicht muss zwischen 20 und 300 kg liegen'],
  ['ko-KR', '文件不能超过 20 MB', '파일은 최대 20MB입니다'],
  ['fr-FR', '订单待支付，不能再次支付', 'Cette commande ne peut plus être payée. État\u00a0: Non payé'],
  ['en-US', '今日已签到', 'You’ve already checked in today'],
  ['zh-CN', '没有这个音', '没有这个音'],
  ['de-DE', 'need_birth', 'need_birth'],
  // The screen says its own sentence.
  ['de-DE', '没有这个音', ''],
])('in %s: %s', async (language, text, said) => {
  const { msg } = await refusalFor({ header: () => language }, text);
  expect(msg).toBe(said);
});
