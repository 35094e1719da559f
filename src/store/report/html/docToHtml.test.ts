import { extremeVisit } from '../fixtures/extremeVisit';
import { fullVisit } from '../fixtures/fullVisit';
import { sparseVisit } from '../fixtures/sparseVisit';
import { VARIED_VISITS } from '../fixtures/variedVisits';
import { buildReportDoc } from '../model/buildReportDoc';
import { outlineOf } from '../model/outline';
import type { ReportDocInput } from '../model/reportDoc';
import { docToHtml } from './docToHtml';

const full = buildReportDoc(fullVisit);
const sparse = buildReportDoc(sparseVisit);

test.each([
  ['a full visit', full],
  ['a visit that knows only a name', sparse],
])('%s: the contents name what the report holds', (_, doc) => {
  const html = docToHtml(doc);
  const headings = outlineOf(doc).filter(({ no }) => no !== '附');
  for (const { no, title, level } of headings)
    expect(html).toContain(`>${no}${level === 1 ? '　' : '、'}${title}</`);
});

test('a visit that knows only a name gets advice and no findings', () => {
  const html = docToHtml(sparse);
  const findings = [
    '你本次',
    '生命指数 ＝',
    '<i>最旺',
    '最明显',
    '偏盛 →',
    '土形',
    '本体质',
    '本次实拍',
    '望诊实拍',
    '第六章',
  ];
  expect(findings.filter((finding) => html.includes(finding))).toEqual([]);
});

test('photos in which nothing was recognised are shown and count for nothing', () => {
  const shots = fullVisit.shots!.map((shot) => ({ ...shot, signs: [] }));
  const llm = { ...fullVisit.llm!, faceSigns: [], tongueSigns: [], handSigns: [] };
  const captured = { face: false, tongue: false, hand: false };
  const html = docToHtml(buildReportDoc({ ...fullVisit, captured, shots, llm }));
  expect(html.match(/class="shot"/g)).toHaveLength(shots.length);
  expect(html).not.toMatch(/反射区标注图|四诊合参|逐张识别/);
});

test('photos and codes come from where each copy can load them', () => {
  const doc = {
    ...full,
    shots: [{ ...full.shots[0], slot: 'face-left', src: 'https://store.example/left.jpg?signed' }],
  };
  const photoAndCode = (options?: Parameters<typeof docToHtml>[1]) => {
    const html = docToHtml(doc, options);
    return [/class="shot-i" src="([^"]+)"/, /class="vid-q" src="(.{28})/].map(
      (source) => source.exec(html)![1],
    );
  };
  expect(photoAndCode()).toEqual(['@@SHOTS@@/face-left', '@@VIDQR@@http%3A%2F%2F127.0.']);
  expect(photoAndCode({ onDevice: true })).toEqual([
    'https://store.example/left.jpg?signed',
    'data:image/svg+xml,%3Csvg%20',
  ]);
  expect(photoAndCode({ shareBase: 'https://r.example/a1//' })).toEqual([
    'https://r.example/a1/shot/face-left',
    'https://r.example/a1/qr.png?',
  ]);
});

test('texts of a record never become markup', () => {
  const html = docToHtml(buildReportDoc(extremeVisit));
  expect(html).toContain('&lt;img src=&quot;x&quot;');
  expect(html).not.toContain('<img src="x"');
});

test('a child’s report says on page two that the plan is none for them, and holds no times and amounts of one', () => {
  const customer = { ...fullVisit.customer, birth: '2018-05-20T02:05:00Z', height: 128, weight: 25.5 };
  const html = docToHtml(buildReportDoc({ ...fullVisit, customer }));
  const [, , summary] = html.split('<section');
  expect(summary.includes('孩子不能照搬')).toBe(true);
  const plan = html.slice(html.indexOf('陆　养生方案'), html.indexOf('温馨提示</'));
  expect(plan.match(/孩子不能照搬/g)).toHaveLength(2);
  expect(plan.replace(/<[^>]*>/g, '').match(/\d+ ?(?:g|克|分钟|点|次)|\d:\d\d/g)).toBeNull();
});

test('a small child gets one page that sends them to a children’s doctor', () => {
  const html = docToHtml(buildReportDoc(VARIED_VISITS.small));
  expect(html.match(/<section/g)).toHaveLength(1);
  expect(html).toContain('请先看儿科医生');
});

test('whoever must not lose weight is not told to eat less', () => {
  const { thin, expecting, healthy } = VARIED_VISITS;
  const isToldLess = [thin, expecting, healthy].map((visit) =>
    /七分饱|主食七分/.test(docToHtml(buildReportDoc(visit))),
  );
  expect(isToldLess).toEqual([false, false, true]);
});

test('page two begins with what the customer has, and guesses nothing beside it', () => {
  const pageTwo = (visit: ReportDocInput) =>
    docToHtml(buildReportDoc(visit)).split('summary-page" data-ch')[1].split('</section>')[0];
  const older = pageTwo(VARIED_VISITS.older);
  expect(older).toMatch(/最需先管的三项.*血糖高<\/b>按医嘱.*血压高<\/b>按医嘱.*抗凝/);
  expect(older).not.toMatch(/骨质疏松|体重相关/);
  const pressing = pageTwo(VARIED_VISITS.pressing);
  expect(pressing).toMatch(/心率 148 次\/分（过高）.*血氧 83%（过低）.*120.*体温 39.8 ℃（过高）/);
  expect(pressing).not.toMatch(/本周期先做这些/);
});
