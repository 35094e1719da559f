import type { NineType } from '@/almanac/nineTypes';
import type { NineConstitutionJudgement, ReportAnalysis, ReportDoc } from '../../model/reportDoc';
import {
  namedStates,
  nineNote,
  nineTable,
  nineVerdict,
  TWENTY_FIVE_INTRO,
  twentyFiveNote,
  twentyFiveOutcome,
  twentyFiveTables,
} from '../../wording/constitution';
import { barList } from '../charts/bars';
import { chartCard } from '../charts/cards';
import { CH, lighten } from '../charts/colors';
import { body, lead, small, sub } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import { reportTable } from '../tables';
import type { HtmlPart } from './parts';

export const constitutionHtml = (doc: ReportDoc, part: HtmlPart): Insert => [
  part('气质与体质'),
  part('综合健康状态分析', () => stateAnalysis(doc.analysis)),
  part('阴阳二十五人（五行气质）', () => twentyFiveTypes(doc)),
  part('九种体质辅助判定', () => nineTypes(doc.constitutionInsight.nine)),
];

const stateAnalysis = (analysis: ReportAnalysis): Insert => [
  analysis.intro && body(analysis.intro),
  namedStates(analysis).map(({ title, text }) => [sub(title), body(text)]),
];

const twentyFiveTypes = (doc: ReportDoc): Insert => [
  body(TWENTY_FIVE_INTRO),
  twentyFiveTables(doc).map(reportTable),
  body(twentyFiveOutcome(doc.constitutionInsight.pair)),
  small(twentyFiveNote(doc.meta)),
];

function nineTypes(nine: NineConstitutionJudgement): Insert {
  const { primary, scores } = nine;
  const types = chartCard('九种体质速查', nineTypeGrid(nine), {
    icon: 'book',
    note: [
      nine.evidenceCount > 0 && '蓝框为本报告主判。',
      '释义取《中医体质分类与判定》通行描述，只作生活方式参考。',
    ],
  });
  if (nine.evidenceCount === 0) return [body(nineNote(nine)), types];
  return [
    lead(nineVerdict(nine)),
    chartCard(
      '九种体质匹配度',
      barList({
        items: scores.map(({ name, score }) => ({
          label: name.replace('质', ''),
          value: score,
          color: name === primary ? CH.brand : name === '平和质' ? CH.gold : CH.wuxing.金,
          level: name === primary ? '主判' : undefined,
        })),
      }),
      {
        icon: 'body',
        note: `以最高分归一化到 100；主判项以深蓝标出${primary === '平和质' ? '' : '，平和质以金色标出'}。分数是相对匹配度，不是患病概率。`,
      },
    ),
    reportTable(nineTable(nine)),
    body(nineNote(nine)),
    types,
  ];
}

const NINE_TYPE_NOTES: Record<NineType, { features: string; care: string }> = {
  平和质: { features: '阴阳气血调和，面色红润、精力充沛', care: '饮食有节、起居有常即可' },
  气虚质: { features: '易疲乏、气短、自汗，抵抗力偏弱', care: '益气健脾，少耗散' },
  阳虚质: { features: '畏寒怕冷、手足不温、喜热饮', care: '温阳散寒，忌生冷' },
  阴虚质: { features: '手足心热、口燥咽干、喜冷饮', care: '滋阴润燥，忌辛辣与熬夜' },
  痰湿质: { features: '体形偏胖、腹部松软、痰多苔腻', care: '健脾利湿，少甜腻' },
  湿热质: { features: '面垢油光、口苦口干、易生痤疮', care: '清热利湿，忌酒辣' },
  血瘀质: { features: '肤色晦暗、易现瘀斑、口唇偏暗', care: '活血化瘀，多动少坐' },
  气郁质: { features: '情绪低落、胸胁胀满、喜叹息', care: '疏肝理气，多交流' },
  特禀质: { features: '易过敏、易喷嚏、皮肤易起疹', care: '避开过敏原，固表' },
};

/** Marks and scores the types only where something speaks for them. */
const nineTypeGrid = ({ scores, primary, evidenceCount }: NineConstitutionJudgement): Markup => markup`
  <div class="ty-grid">${scores.map(({ name, score }) => {
    const chosen = evidenceCount > 0 && name === primary;
    const color = chosen ? CH.brand : CH.wuxing.金;
    const { features, care } = NINE_TYPE_NOTES[name];
    return markup`
      <div class="ty${chosen && ' ty-on'}" style="border-color:${lighten(color, chosen ? 0.6 : 0.78)}">
        <div class="ty-h">
          <b style="color:${color}">${name}</b>
          ${evidenceCount > 0 && markup`<span style="color:${lighten(color, 0.1)}">${score}</span>`}
        </div>
        <div class="ty-f">${features}</div>
        <div class="ty-c">${care}</div>
      </div>`;
  })}</div>`;
