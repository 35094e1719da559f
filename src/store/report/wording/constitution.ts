import { P } from '../content/palette';
import type { Constitution25 } from '@/almanac/constitutions25';
import { isChild } from '../model/ageOfLife';
import type {
  ConstitutionPair,
  NineConstitutionJudgement,
  ReportAnalysis,
  ReportDoc,
} from '../model/reportDoc';
import type { ReportTable } from './reportTable';

/** The constitution and the pattern, each with its numbered title and where it comes from. */
export function namedStates({ source, constitution, pattern }: ReportAnalysis) {
  const [byConstitution, byPattern] =
    source === '推导'
      ? ['按出生日期推算，先天偏向的体质为', '按出生日期推算，这种体质易见的证型为']
      : ['根据体质辨识得出体质类型为', '根据脏腑的生理功能及病理特点，对搜集的信息进行分析归纳，确定证型为'];
  return [
    { title: '体质', how: byConstitution, ...constitution },
    { title: '证型', how: byPattern, ...pattern },
  ]
    .filter(({ name }) => name)
    .map(({ title, how, name, text }, i) => ({
      title: `${i + 1}. ${title}`,
      text: `${how}：${name}。${text}`,
    }));
}

export const TWENTY_FIVE_INTRO =
  '二十五人取《灵枢·阴阳二十五人》的五行气质分类：先天看八字最旺五行的「上」格，后天看本次探询或 APP 档案的辨证判定。两者可以不同，不强行对齐。';
const TWENTY_FIVE_NOTE = '阴阳二十五人属传统文化与生活方式参考，非科学结论，不作诊断。';

export const twentyFiveNote = (meta: ReportDoc['meta']): string =>
  isChild(meta)
    ? `各型的外貌、性情与调养写的是成年人，孩子还在长，这里不作对照。${TWENTY_FIVE_NOTE}`
    : TWENTY_FIVE_NOTE;

const ASPECTS: readonly { label: string; of: (type: Constitution25) => string }[] = [
  { label: '外貌形态', of: ({ look }) => look },
  { label: '生理特征', of: ({ body }) => body },
  { label: '心理性格', of: ({ mind }) => mind },
  { label: '性情与偏向', of: ({ trait, tendency }) => `${trait}；常见偏向：${tendency}` },
  { label: '调养方向', of: ({ nourish }) => nourish },
];

/** What was found, and for adults the types side by side; nothing where neither is known. */
export function twentyFiveTables({ meta, constitutionInsight }: ReportDoc): ReportTable[] {
  const { innate, current, currentSource } = constitutionInsight.pair;
  if (!innate && !current) return [];
  const found = [
    innate && ['先天底色', `${innate.fullName}（${innate.element}形·上格）`, '八字排盘'],
    current && [
      '后天判定',
      `${current.fullName}（${current.element}形）`,
      currentSource === 'inquiry' ? '本次探询' : 'APP 档案',
    ],
  ];
  const tables = [
    {
      head: ['判定', '五行气质', '来源'],
      rows: found.flatMap((cells) => (cells ? [{ cells }] : [])),
      widths: [1.1, 2.4, 1.5],
    },
    {
      head: [
        '分析维度',
        innate ? `先天 · ${innate.name}` : '先天',
        current ? `后天 · ${current.name}` : '后天',
      ],
      rows: ASPECTS.map(({ label, of }) => ({
        cells: [label, innate ? of(innate) : '—', current ? of(current) : '—'],
      })),
      widths: [0.9, 2.65, 2.65],
    },
  ];
  return isChild(meta) ? tables.slice(0, 1) : tables;
}

export function twentyFiveOutcome({ innate, current, relationText }: ConstitutionPair): string {
  if (current) return relationText;
  return innate
    ? '本次未取得后天二十五人判定（未完成对应探询或档案未记录），仅列先天底色；当下状态以下一节「九种体质辅助判定」为准。'
    : '本次没有出生时刻，也未完成对应探询，先天与后天两项都不作判定；补全后重新生成报告即可呈现。';
}

export function nineVerdict(nine: NineConstitutionJudgement) {
  const { modelName, primary, primarySource, confidence, scores } = nine;
  const hasEvidence = scores.some(({ name, evidence }) => name === primary && evidence.length > 0);
  const reason =
    primarySource === 'model' ? '采信模型判定' : hasEvidence ? '规则证据更充分' : '证据不足，暂记';
  return `模型判定：${modelName || '未给出'}；规则辅助主判：${primary}（${reason}，${confidence}把握）。`;
}

/** Who has told and shown nothing is not called balanced. */
export const nineNote = ({ evidenceCount, note }: NineConstitutionJudgement): string =>
  evidenceCount > 0
    ? note
    : '这次没有可以判断体质的依据，九种体质都不作判定；再答几题或补充望诊，就能看到。辅助判定，非诊断。';

export const nineTable = ({ scores, primary }: NineConstitutionJudgement): ReportTable => ({
  head: ['体质倾向', '匹配度', '主要依据'],
  rows: scores.slice(0, 3).map(({ name, score, evidence }) => ({
    cells: [name, String(score), evidence.join('；') || '证据不足'],
    tones: name === primary ? { 0: P.brand } : undefined,
  })),
  widths: [1.2, 0.8, 3.4],
});
