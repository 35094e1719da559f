/*
 * Checks how the length, the matter and the change of pace are read from what people say, in
 * Chinese and in many other languages. The sentences go straight to the functions that read them,
 * without any records.
 */
import { detectPlanIntent } from '@/cultivation/plan/planIntent';
import { paceAbroad } from '@/hearing/wishes/wishAbroad';
import { matterOf } from './planWish';

// Several rows mention a food that is not tolerated and then ask for sleep or exercise: the
// allergy must not turn the matter into food. Lengths also come as words, such as "sebulan" for
// 30.
test.each([
  ['我对大豆过敏，做个5天的计划调理肠胃', 5, 'food'],
  ['帮我制定7天舒心计划', 7, 'mood'],
  ['帮我制定7天强身计划', 7, 'movement'],
  ["I can't eat fish, make me a two-week plan against stress", 14, 'mood'],
  ['Make me a 7-day plan for my memory', 7, 'body'],
  ['Mach mir einen 7-Tage-Plan für besseren Schlaf', 7, 'sleep'],
  ['Je suis allergique au poisson, fais-moi un plan de 10 jours pour ma digestion', 10, 'food'],
  ['Quiero una rutina de ejercicio de dos semanas', 14, 'movement'],
  ['Preciso de um plano de 5 dias para o estômago', 5, 'food'],
  ['Составь программу на 2 недели от стресса', 14, 'mood'],
  ['عندي حساسية من السمك، ضع لي خطة ٥ أيام لنوم أفضل', 5, 'sleep'],
  ['1週間の安眠プランを作って', 7, 'sleep'],
  ['생선 알레르기가 있어요. 10일 운동 계획을 세워 주세요', 10, 'movement'],
  ['ฉันแพ้ปลา ช่วยจัดแผน 7 วันให้นอนหลับดีขึ้น', 7, 'sleep'],
  ['Lap ke hoach 5 ngay cho da day', 5, 'food'],
  ['Saya alergi ikan, susun jadwal olahraga sebulan', 30, 'movement'],
])('%s: %s days for %s', (said, days, area) => {
  expect(detectPlanIntent(said)).toEqual({ hit: true, days });
  expect(matterOf({ asked: [said], person: {} }).area).toBe(area);
});

test.each([
  ['养胃', 'food'],
  ['颈椎', 'body'],
  ['助眠', 'sleep'],
  ['减压', 'mood'],
])('a plan called %s is for that, whatever else is told', (name, area) => {
  // The second sentence opens with bad sleep, yet the plan's name has to win.
  const asked = [`帮我制定七天的${name}计划`, `我最近睡不好，${name}计划帮我做一个`];
  expect(asked.map((said) => matterOf({ asked: [said], person: {} }).area)).toEqual([area, area]);
});

test('too easy is a wish for more, and a word of another language is none', () => {
  // "Mais" is "more" in Portuguese but "but" in French, so the last one must give 0.
  const said = ['Es demasiado fácil', 'Das ist zu schwer', 'もっと軽くして', "Mais change l'heure"];
  expect(said.map(paceAbroad)).toEqual([1, -1, -1, 0]);
});
