import { analyze } from './analysis';
import type { InquiryRecord } from './inquiryRecord';
import { isTelling } from './judge';

const reportOn = (known: Partial<InquiryRecord>) =>
  analyze(
    { customerId: 'c', gender: '女', note: '', signs: [], answers: [], ...known },
    new Date(2026, 11, 24),
  );

const said = (...answers: string[]) => ({ answers: answers.map((a) => ({ q: '', a })) });
const WELL = said('日常保养', '睡眠良好', '精力充沛', '二便正常');

test('all that somebody complains of is told, whether or not it fits the verdict', () => {
  const { intro, constitution, advice } = reportOn(
    said('手脚凉', '比别人怕冷', '不舒服，平时喜热饮', '口苦', '皮肤瘙痒', '刺痛，总在一处'),
  );
  for (const told of ['怕冷', '喝凉的', '口苦', '发痒', '刺痛']) expect(intro).toContain(told);
  expect(constitution).toBe('阳虚质');
  expect(advice).toContain('总在一处的疼先去看医生');
});

test('what nobody here understands is no balance', () => {
  const unknown = said('头晕', '耳鸣', '恶心', '手麻');
  expect(reportOn(unknown).constitution).toBe('气虚质');
  expect(reportOn(unknown).intro).toContain('耳鸣');
  const heard = (...answers: string[]) =>
    isTelling({ customerId: 'c', gender: '', note: '', signs: [], ...said(...answers) });
  expect([heard('走两步就喘', '咳血'), heard('嗯', '好'), heard('都挺好的'), heard('冷热都还好')]).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

test.each([
  ['somebody corpulent', { height: 176, weight: 88 }, '痰湿质', /28\.4，偏高/],
  ['somebody thin', { height: 162, weight: 47 }, '平和质', /17\.9，偏低/],
  ['a child', { height: 135, weight: 30, age: 9 }, '平和质', /^(?!.*体重指数)/],
  ['somebody expecting', { height: 163, weight: 76, note: '怀孕5个月' }, '平和质', /^(?!.*体重指数)/],
])('%s without complaints', (_, known, constitution, advice) => {
  const report = reportOn({ ...WELL, ...known });
  expect(report.constitution).toBe(constitution);
  expect(report.advice).toMatch(advice);
});

test('a birth chart alone makes no second syndrome beside the one that was told', () => {
  const chart = { dominant: '金', weakest: '水' } as const;
  expect(reportOn({ ...said('睡眠不好'), chart }).syndromeMinor).toBe('无明显兼证');
});

test('nobody is told how they live: a usual cause is told as one, and of a child it is a child’s', () => {
  const dry = said('睡眠不好', '口干想喝水', '手脚心热', '盗汗');
  const causeFor = (age: number) => reportOn({ ...dry, age }).threeTalent.ren;
  expect(reportOn(dry).constitution).toBe('阴虚质');
  expect(causeFor(40)).toMatch(/^常见的原因是：熬夜和屏幕/);
  expect(causeFor(6)).toMatch(/^常见的原因是：睡得晚/);
});
