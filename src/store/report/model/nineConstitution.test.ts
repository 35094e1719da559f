import { judgeNineConstitution } from './nineConstitution';

const COLD = { chief: '畏寒怕冷手足不温' };

test.each([
  ['nothing to go by', {}, { primary: '平和质', confidence: '低', evidenceCount: 0 }],
  ['a complaint that is denied', { chief: '无乏力，未见气短' }, { primary: '平和质', evidenceCount: 0 }],
  [
    'one that is denied first and told later',
    { chief: '无乏力史，近一月来乏力、气短' },
    { primary: '气虚质' },
  ],
  ['a sign that is denied', { signs: [{ k: '舌形', f: '未见齿痕' }] }, { evidenceCount: 0 }],
  ['a score that is low enough alone', { qi: 40 }, { primary: '气虚质', confidence: '低' }],
  ['a model that names a type', { modelName: '阳虚质' }, { primary: '阳虚质', agreement: true }],
  ['a model that names none of the nine', { modelName: '金君' }, { modelName: '', agreement: null }],
  [
    'a model against clear evidence',
    { modelName: '平和质', ...COLD },
    { primary: '阳虚质', primarySource: 'rule', agreement: false, confidence: '高' },
  ],
  ['only signs of balance', { chief: '面色红润，精力充沛，睡眠良好' }, { primary: '平和质' }],
  [
    'signs of balance beside complaints',
    { chief: '睡眠良好，精力充沛，面色红润，二便正常；手脚凉、喜热饮' },
    { scores: expect.arrayContaining([expect.objectContaining({ name: '平和质', score: 50 })]) },
  ],
])('judges %s', (_, input, expected) => {
  expect(judgeNineConstitution(input)).toMatchObject(expected);
});
