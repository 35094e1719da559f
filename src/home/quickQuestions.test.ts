import { assembleQuickQuestions, generateQuickQuestions } from './quickQuestions';

const SKY = '今日天文运气于我何宜？';
const PLACE = '地理水土与我体质合吗？';
const PERSON = '心身人事此刻如何调？';
const TERM = '当前节气顺时怎么调？';

test('the questions follow the hour, what is known, and what needs care', () => {
  const known = { astronomy: '处暑', geography: '晴', human: '生命指数 72', solarTerm: '处暑' };
  expect(generateQuickQuestions({ hour: 14, ...known, jing: 70, qi: 55, shen: 80 })).toEqual([
    '未时小肠当令，午后如何养？',
    SKY,
    PLACE,
    PERSON,
    TERM,
    '我今日精气神哪项偏弱？',
  ]);
  expect(generateQuickQuestions({ hour: 0, geography: '晴' }).slice(0, 4)).toEqual([
    '子时胆经当令，如何安眠？',
    PLACE,
    SKY,
    PERSON,
  ]);
  const sixthAt = (lifeIndex: number | null) => generateQuickQuestions({ hour: 9, lifeIndex })[5];
  expect([50, 70, 90, null].map(sixthAt)).toEqual([
    '生命指数偏低先调哪头？',
    '按我状态给个食疗方？',
    '生命指数不错如何稳住？',
    '按我状态给个食疗方？',
  ]);
});

test('joined lists name no question twice', () => {
  const more = ['b', '', 'c', 'd', 'e', 'f', 'g'];
  expect(assembleQuickQuestions(['a', 'b'], undefined, more)).toEqual(['a', 'b', 'c', 'd', 'e', 'f']);
});
