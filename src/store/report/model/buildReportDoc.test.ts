import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { extremeVisit } from '../fixtures/extremeVisit';
import { fullInquiry } from '../fixtures/fullInquiry';
import { fullVisit } from '../fixtures/fullVisit';
import { sparseVisit } from '../fixtures/sparseVisit';
import { docToHtml } from '../html/docToHtml';
import { buildReportDoc } from './buildReportDoc';
import { metricsOf } from './metrics';
import { outlineOf } from './outline';
import type { ReportDocInput } from './reportDoc';

const now = new Date(2026, 10, 18, 15, 21);
const build = (input: ReportDocInput) => buildReportDoc(input, now);
const chapters = (input: ReportDocInput) =>
  outlineOf(build(input))
    .filter(({ level }) => level === 1)
    .map(({ no, title }) => no + title);

test('a full visit: the inquiry leads, and the plan follows the weakest element', () => {
  const doc = build(fullVisit);
  expect(doc).toMatchObject({
    element: '水',
    planNote: '',
    meta: {
      no: expect.stringMatching(/^261118152036\d{4}$/),
      name: '沈知微',
      age: 38,
      date: '2026年11月18日',
    },
    overview: { chief: '手足不温、夜里睡不踏实', pattern: '肾阳虚证 · 兼脾虚湿困证', constitution: '阳虚质' },
    signs: { faceSource: '实测', tongueSource: '实测', handSource: '实测', pulse: { source: '实测' } },
    execution: { herbal: { name: '温阳固本膏' } },
  });
  expect(doc.wellness6.map(({ items }) => items[0].name)).toEqual([
    '杜仲核桃粥',
    '作息与时辰',
    '情志调摄 · 恐与惊',
    '八段锦 · 两手攀足固肾腰',
    '穴位按揉（每日 1 次）',
    '六字诀 · 吹（chuī）字诀 · 对应肾',
  ]);
  expect(doc.wellness6.flatMap(({ items }) => items).every(({ subType }) => subType)).toBe(true);
  expect(doc.evidence[2].items.at(-1)?.text).toBe('出生时刻八字排盘（含真太阳时校正）');
});

test('nothing but a name: a short report that claims nothing', () => {
  const doc = build(sparseVisit);
  expect(doc).toMatchObject({
    baziKnown: false,
    bazi: null,
    vital: null,
    planNote: expect.stringContaining('因此不生成调理方案'),
    overview: { chief: '', pattern: '', constitution: '', risks: [] },
    special: { level: '未采集' },
    signs: { face: [], general: [], diseases: [], faceSource: '未采集', pulse: { rate: null } },
    probSymptoms: [],
    probDiseases: [],
    execution: { headSpa: [] },
  });
  expect(doc.evidence.map(({ group }) => group)).toEqual(['古籍经方', '现代标准与研究']);
  expect(chapters(sparseVisit)).toEqual([
    '壹报告概述',
    '贰生命状态总述',
    '叁状态分析',
    '肆气质与体质',
    '伍养生方案',
    '陆康养执行方案',
    '附温馨提示与评估依据',
  ]);
});

test('an extreme visit keeps every text as it is and every number within its scale', () => {
  const doc = build(extremeVisit);
  expect(doc.signs.face[0].cells[1]).toContain(`onerror="alert('x')"`);
  expect(doc.signs.ecg.every(({ value, min, max }) => value >= min && value <= max)).toBe(true);
  expect(Object.values(metricsOf(doc).emo).every((score) => score >= 18 && score <= 92)).toBe(true);
});

test('an incomplete reply of the model still gives a report', () => {
  const llm = {
    chief: '胃里发胀',
    syndromeMain: '脾虚湿困证',
    constitution: '痰湿质',
    jing: { score: '58' },
    yinYang: { yang: '41' },
    wellness: { living: ['早睡', { title: '少坐' }, 7, null], diet: {} },
    tongueSigns: [null, { k: '苔质', f: '腻' }],
  } as unknown as StoreInquiryReport;
  const doc = build({ ...fullVisit, llm });
  expect(doc).toMatchObject({
    vital: { jing: 58, qi: 0, life: null },
    yinYang: { yin: 0, yang: 41, state: '' },
    signs: { tongue: [{ cells: ['苔质', '腻', ''] }], tongueSource: '实测', faceSource: '推导' },
    // Neither may be explained with the profile of the chart, which names another.
    analysis: { constitution: { name: '痰湿质', text: '' } },
  });
  expect(doc.signs.symptom).toMatchObject({ chief: '胃里发胀', explain: '' });
  expect(doc.wellness6[1].items[0].steps.slice(0, 3)).toEqual(['早睡', '少坐', '7']);
  expect(doc.wellness6[3].items[0].adaptNote).toMatch(/^痰湿质 → /);
});

test('without a verdict nothing is called found, and what was told of somebody’s health counts', () => {
  const llm = { intro: '这次不能辨证。', health: '对花生和坚果过敏' } as StoreInquiryReport;
  const doc = build({ ...fullVisit, llm });
  expect([doc.analysis.source, doc.vital]).toEqual(['推导', null]);
  expect(JSON.stringify(doc.wellness6)).toContain('要避开：花生、坚果');
});

test('a child is not held against the scales of adults', () => {
  const customer = { ...fullVisit.customer, birth: '2020-05-20T02:05:00Z', height: 116, weight: 20.5 };
  const doc = build({ ...fullVisit, customer, llm: null });
  expect(doc.signs.general.map(({ cells: [label] }) => label)).toEqual(['身高(cm)', '体重(kg)']);
  expect([doc.signs.diseases, doc.probDiseases, doc.execution.headSpa]).toEqual([[], [], []]);
});

test('what explains one complaint is not told of another', () => {
  const symptomOf = (tag: string) =>
    build({ ...fullVisit, customer: { ...fullVisit.customer, tags: [tag] }, llm: null }).signs.symptom;
  expect(symptomOf('过敏')).toMatchObject({ chief: '过敏原诱发', pathogenesis: '' });
  // What they cannot eat is no complaint.
  expect(symptomOf('对牛奶过敏（2026年12月说）').source).toBe('推导');
});

test('without a birth chart the plan still looks after what was found', () => {
  const bazi = { ...fullVisit.bazi, dayMaster: '—', weakest: '木' } as const;
  const { wellness6 } = build({ ...fullVisit, bazi });
  expect(wellness6[5].items[0].name).toContain('对应肾');
});

test('the plan asks of nobody what they should not do', () => {
  const customer = { ...fullVisit.customer, weight: 70, note: '怀孕5个月' };
  const doc = build({ ...fullVisit, customer });
  const { wellness6, execution, signs, probSymptoms } = doc;
  expect(wellness6.flatMap(({ items }) => items.map(({ name }) => name)).join()).not.toMatch(
    /穴位|足浴|八段锦/,
  );
  expect(execution.headSpa).toEqual([]);
  expect(JSON.stringify([signs.general, probSymptoms])).not.toMatch(/BMI|标准体重/);
  expect(docToHtml(doc)).not.toMatch(/经期量多|醉酒/);
});

test('whoever passes the questions about their health gets what is for everybody, and reads so on the second page', () => {
  const planOf = (untold: StoreInquiryReport['untold']) => {
    const doc = build({ ...fullVisit, llm: { ...fullInquiry, untold } });
    const offered = doc.wellness6.flatMap(({ items }) => items.map(({ name, steps }) => name + steps.join()));
    return { plan: offered.join() + JSON.stringify(doc.execution), page: docToHtml(doc) };
  };
  const risky = /杜仲|按揉|足浴|刮痧|八段锦/;
  for (const untold of [undefined, ['怀孕或哺乳'], ['病和用药']] as const) {
    const { plan, page } = planOf(untold);
    expect(plan).not.toMatch(risky);
    expect(page).toMatch(/这次没有说清「/);
  }
  expect(planOf([]).plan).toMatch(risky);
  expect(planOf([]).page).not.toContain('这次没有说清');
});

test('the types of temperament ask no sprints of somebody old', () => {
  const nourishAt = (birth: string) =>
    build({
      ...fullVisit,
      customer: { ...fullVisit.customer, birth },
      llm: { ...fullInquiry, constitution25Key: 'jiazhi' },
    }).constitutionInsight.pair.current?.nourish;
  expect(['1988-05-20T02:05:00Z', '1951-05-20T02:05:00Z'].map(nourishAt)).toEqual([
    '清肝降火，搏击短跑释放精力',
    '清肝降火',
  ]);
});

test('whoever is expecting is told of no illness that it can wait, and blood thinners want greens to stay the same', () => {
  const noted = (note: string) => build({ ...fullVisit, customer: { ...fullVisit.customer, note } });
  expect(noted('怀孕5个月')).toMatchObject({ probDiseases: [], signs: { diseases: [] } });
  expect(noted('在吃华法林').wellness6[0].items[1].steps.join('')).toMatch(/绿叶菜每天吃得差不多一样多/);
});

test('whose kidneys are ill gets no amounts but the doctor’s, and nothing that the page forbids', () => {
  const [diet] = build({ ...fullVisit, customer: { ...fullVisit.customer, note: '慢性肾病' } }).wellness6;
  const plate = diet.items[1].steps.join('');
  expect(plate).toMatch(/由肾内科和营养科来定/);
  expect(plate).not.toMatch(/\d+ ?(?:g|ml)|深色蔬菜|山药|豆浆/);
});
