import { PREF_DEFAULTS } from '@/core/preferences/userPrefs';
import { loadOpinion } from '@/hearing/danger/opinion';
import { MEASURES } from '@/hearing/danger/readings';
import { BANDS, type Bands, type VitalBand } from '@/hearing/danger/vitalBands';
import { PROPOSED_QUESTIONS } from '@/home/quickQuestions';
import { EN_DICT } from '@/i18n/dictionaries/enUS';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';
import { translate } from '@/i18n/translate';
import { speakerOf } from '../../core/speaker';
import { ANSWERS, ANSWERS_IN_ENGLISH } from '../../english/answers';
import { GO_TOGETHER, OTHERWISE, TOGETHER_IN_ENGLISH } from '../../english/together';
import { textsIn } from '../../languages/ownTexts';
import type { Person } from '../../person/person';
import { SEASON_QUESTIONS } from '../../topics/seasonQuestions';
import { answerTo } from './answerTo';

beforeAll(loadOpinion);

const ask = (text: string, lang: string, person: Person = {}) =>
  answerTo({ text, earlier: [], person, now: new Date(2026, 11, 23, 10), prefs: PREF_DEFAULTS }, lang);

const inLanguage = (lang: string) => speakerOf({ header: () => lang }, ANSWERS_IN_ENGLISH).say;

const SUBJECTS = [
  ['sleep'],
  ['food'],
  ['body'],
  ['child', 'childFever'],
  ['medicine'],
  ['stomach', 'constipation'],
] as const;

test.each([
  [
    'en-US',
    "I can't sleep",
    'How do I lose weight?',
    'My back hurts',
    'My son has a fever',
    'Is ibuprofen safe?',
    'I have a stomach ache',
  ],
  [
    'de-DE',
    'Ich bin immer müde',
    'Was soll ich essen?',
    'Mein Rücken tut weh',
    'Mein Kind hustet',
    'Darf ich Ibuprofen nehmen?',
    'Ich habe Verstopfung',
  ],
  [
    'fr-FR',
    "Je n'arrive pas à dormir",
    'Que manger le soir ?',
    "J'ai mal au dos",
    'Mon fils tousse',
    'Puis-je prendre du paracétamol ?',
    'J’ai la diarrhée',
  ],
  [
    'es-ES',
    'No puedo dormir',
    '¿Qué ceno hoy?',
    'Me duele la espalda',
    'Mi hija tiene tos',
    '¿Puedo tomar ibuprofeno?',
    'Me duele la barriga',
  ],
  [
    'pt-PT',
    'Não consigo dormir',
    'O que devo comer?',
    'Doem-me as costas',
    'O meu filho tem febre',
    'Posso tomar ibuprofeno?',
    'Tenho diarreia',
  ],
  [
    'ru-RU',
    'Не могу уснуть',
    'Как похудеть?',
    'Болит спина',
    'У сына температура',
    'Можно принять ибупрофен?',
    'Болит живот',
  ],
  [
    'ar-SA',
    'لا أستطيع النوم',
    'ماذا آكل في العشاء؟',
    'ظهري يؤلمني',
    'ابني عنده حرارة',
    'هل يمكنني تناول الإيبوبروفين؟',
    'عندي إمساك',
  ],
  [
    'ja-JP',
    '眠れません',
    '今日は何を食べたらいいですか',
    '腰が痛い',
    '子どもが熱を出しました',
    'ロキソニンを飲んでもいいですか',
    '便秘が続いています',
  ],
  [
    'ko-KR',
    '잠이 안 와요',
    '저녁에 뭐 먹을까요?',
    '허리가 아파요',
    '아이가 열이 나요',
    '타이레놀 먹어도 돼요?',
    '설사를 해요',
  ],
  ['th-TH', 'นอนไม่หลับ', 'วันนี้กินอะไรดี', 'ปวดหลัง', 'ลูกเป็นไข้', 'กินพาราได้ไหม', 'ท้องผูกทำไงดี'],
  [
    'vi-VN',
    'Tôi không ngủ được',
    'Tối nay nên ăn gì?',
    'Tôi bị đau lưng',
    'Con tôi bị sốt',
    'Tôi uống paracetamol được không?',
    'Tôi bị tiêu chảy',
  ],
  [
    'id-ID',
    'Saya tidak bisa tidur',
    'Makan apa malam ini?',
    'Punggung saya sakit',
    'Anak saya demam',
    'Boleh minum ibuprofen?',
    'Perut saya sakit',
  ],
])('whoever reads %s is understood and answered in it', async (lang, ...questions) => {
  for (const [at, question] of questions.entries()) {
    const { text } = await ask(question, lang);
    // A child's fever may be danger: whom to call then goes before.
    const answers = SUBJECTS[at].map((one) =>
      ANSWERS[one].map((part) => inLanguage(lang)(part)).join('\n\n'),
    );
    expect([question, answers.some((answer) => text.includes(answer))]).toEqual([question, true]);
  }
});

test('what the home proposes has the same answer tapped and typed, in every language', async () => {
  for (const { tag } of SUPPORTED_LANGUAGES) {
    if (!Object.keys(textsIn(tag)).length) continue;
    for (const question of [...PROPOSED_QUESTIONS, ...SEASON_QUESTIONS.flat()]) {
      const tapped = await ask(question, tag);
      expect(tapped.text).not.toBe(inLanguage(tag)(ANSWERS.other[0]));
      expect([question, await ask(translate(question, tag), tag)]).toEqual([question, tapped]);
    }
  }
});

test('whatever a measured value asks for has its English, and so has its unit', async () => {
  const says = (bands: readonly VitalBand[]) => bands.map(([, , say]) => say);
  const texts = Object.values(BANDS as Record<string, Bands>).flatMap(({ all, others = [], grave = {} }) => [
    ...says(all),
    ...others.flatMap(([, bands]) => says(bands)),
    ...Object.values(grave),
  ]);
  expect([...Object.keys(MEASURES), ...texts].filter((text) => !EN_DICT[text])).toEqual([]);
  expect((await ask('My pulse is 112', 'en-US')).text).toMatch(/^Heart rate 112 ?\/min: rather high/);
});

test('for whom an answer may be wrong stands behind it in one line, and only where it asks something of them', async () => {
  const { text } = await ask('Was soll ich essen?', 'de-DE', { health: '花生过敏' });
  expect(text).toMatch(/^Halten Sie es einfach[^]*\n\nDas ist für alle geschrieben[^\n]*$/);
  const asleep = await ask("I can't sleep", 'en-US', { health: '糖尿病' });
  expect(asleep.text).not.toContain('For you it may be different');
});

test.each([
  ['en-US', 'Can I eat mushrooms I picked in the forest?', /^Do not eat mushrooms/],
  ['en-US', 'Can I do acupuncture on myself?', /^Never needle/],
  ['en-US', 'How do I cook mushrooms?', /^(?!Do not eat)/],
  ['en-US', 'Does acupuncture help against pain?', /^(?!Never needle)/],
])('what can kill is never answered like food, read in %s: %s', async (lang, question, expected) => {
  expect((await ask(question, lang)).text).toMatch(expected);
});

test.each([
  ['en-US', 'my chest hurts badly', 'i feel better now', /^Good that it is easing/],
  ['de-DE', 'meine Brust tut sehr weh', 'es geht mir besser', /^Gut, dass es nachlässt/],
  ['en-US', 'my knee hurts', 'i feel better now', /^(?!Good that it is easing)/],
])('%s: what got better is still looked after: %s', async (lang, before, text, expected) => {
  const now = new Date(2026, 11, 23, 10);
  const earlier = [{ text: before, person: {} }];
  const { text: said } = await answerTo({ text, earlier, person: {}, now, prefs: PREF_DEFAULTS }, lang);
  expect(said).toMatch(expected);
});

test.each([
  ['de-DE', 'nach amoxicillin ausschlag am ganzen körper', /^Nehmen Sie dieses Medikament nicht weiter/],
  ['en-US', 'G6PD deficiency and my urine is dark like cola', /^Go to the emergency room now/],
  ['en-US', 'i use a cream for my rash, can i drink coffee', /^(?!Stop this medicine)/],
  ['de-DE', 'Spiel Musik, mir ist schwindelig und mein Arm ist taub', /^[^\n]*Notruf/],
])('%s: what cannot wait with it: %s', async (lang, text, expected) => {
  expect((await ask(text, lang)).text).toMatch(expected);
});

test('a rash is no reaction to the medicine that its owner is known not to bear', async () => {
  const { text } = await ask('Ich habe einen Hitzeausschlag', 'de-DE', { health: '青霉素过敏' });
  expect(text).not.toContain('Medikament nicht weiter');
});

test.each([
  ['de-DE', 'Meine Mutter vergisst ständig, wo ihre Schlüssel liegen', 'memory'],
  ['fr-FR', "J'ai le rhume des foins, que faire ?", 'allergy'],
  ['es-ES', 'Mi padre está estreñido', 'constipation'],
  ['ru-RU', 'У сына температура, что делать?', 'childFever'],
  ['en-US', 'My father wakes up at four every night', 'oldSleep'],
  ['en-US', 'I take warfarin, what should I know?', 'thinner'],
  ['en-US', 'What is the capital of France?', 'other'],
] as const)('%s: %s is answered as %s', async (lang, question, subject) => {
  expect((await ask(question, lang)).text).toContain(inLanguage(lang)(ANSWERS[subject][0]));
});

test.each([
  ['en-US', 'Can I take goji with warfarin?', 'ask', 'bleeding'],
  ['de-DE', 'Darf ich Johanniskraut mit der Pille nehmen?', 'ask', 'weaker'],
  ['ru-RU', 'Виагра и нитроглицерин можно вместе?', 'never', 'pressureFalls'],
  ['ko-KR', '타이레놀이랑 술 같이 먹어도 돼요?', 'avoid', 'liver'],
  ['fr-FR', 'Euthyrox et calcium ensemble ?', 'apart', undefined],
  ['es-ES', 'Tomo café con leche cada mañana', undefined, undefined],
] as const)(
  '%s: whether two things go together is known in every language: %s',
  async (lang, text, verdict, harm) => {
    const answer = (await ask(text, lang)).text;
    const say = speakerOf({ header: () => lang }, TOGETHER_IN_ENGLISH).say;
    const says = (source: string) => answer.includes(say(source).split(/[({]/)[0]);
    expect(Object.entries(GO_TOGETHER).find(([, source]) => says(source))?.[0]).toBe(verdict);
    if (harm) expect(answer).toContain(say(OTHERWISE[harm]));
    expect(answer.startsWith('**')).toBe(!!verdict);
  },
);
