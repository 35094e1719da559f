import type { StoredInquiry } from './inquiryReport';
import { fullReportText, reportShareText } from './reportText';

const zhCN = (text: string) => text;
const scored = { score: 70, note: '尚可' };

const BARE = {
  report: {
    lifeIndex: 72,
    level: '平稳',
    riskLevel: '低',
    jing: scored,
    qi: scored,
    shen: scored,
    balance: scored,
    threeTalent: { tian: '天', di: '地', ren: '人', link: '会' },
    syndromeMain: '脾肺气虚证',
    yinYang: { yin: 54, yang: 46, state: '阳略弱', advice: '少耗多养' },
    syndromeDetails: [{ title: '气虚', evidence: ['乏力', '气短'], dataBasis: [] }],
    suggestions: ['早睡'],
    avoid: [],
    nineConstitutions: [],
  },
  constitution: null,
} satisfies StoredInquiry;

test('a bare report is told without the parts that it lacks', () => {
  const lines = fullReportText(BARE, undefined, zhCN).split('\n');
  expect(lines).toEqual(
    expect.arrayContaining(['主证：脾肺气虚证', '· 气虚', '  辨证依据：乏力；气短', '建议：早睡', '避免：']),
  );
  expect(lines.filter((line) => line.startsWith('【'))).toHaveLength(3);
  expect(reportShareText(BARE, zhCN)).toContain('辨证为「脾肺气虚证」。精气神：精70');
});

test('what an inquiry found besides follows in its order', () => {
  const full = {
    report: {
      ...BARE.report,
      syndromeMinor: '肝郁',
      sensing: { voice: { note: '', items: ['声低'] } },
      nineConstitutions: [{ name: '气虚质', percent: 62 }],
    },
    constitution: {
      code: '土君',
      name: '厚载',
      title: '君子',
      deruDazName: '上宫',
      element: '土',
      yinyang: '阴阳和平',
    },
  } satisfies StoredInquiry;
  const advice = {
    tcmAnalysis: { overview: '总览', aspects: [{ title: '脏腑', summary: '脾', detail: '' }] },
    categories: [{ category: 'diet', categoryName: '饮食搭配', items: [] }],
  } as const;
  const text = fullReportText(full, advice, zhCN);
  expect(text.match(/【.+】/g)).toEqual([
    '【一 · 精气神】',
    '【二 · 天地人三才】',
    '【三 · 辨证结论】',
    '【四诊辨识】',
    '【四 · 五行气质】',
    '【九种体质倾向】',
    '【五 · 关联分析】',
    '【六 · 养生方案】',
  ]);
  expect(text).toContain('主证：脾肺气虚证，兼肝郁\n');
  expect(text).toContain('闻诊·声音：未采集\n  · 声低\n');
  expect(text).toContain('《灵枢·阴阳二十五人》：上宫｜土形之人｜阴阳和平\n命息雅称：土君·厚载（君子）\n');
  expect(text).not.toContain('undefined');
});
