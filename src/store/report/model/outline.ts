import { isChild } from './ageOfLife';
import type { ReportDoc } from './reportDoc';

export interface ReportOutlineEntry {
  no: string;
  title: string;
  /** Chapter, section, subsection. */
  level: 1 | 2 | 3;
}

/** Left out, and without a number, where `when` is false. */
interface Heading {
  title: string;
  when?: boolean;
  parts?: Heading[];
}

const NUMERALS: Record<ReportOutlineEntry['level'], string> = {
  1: '壹贰叁肆伍陆柒捌玖',
  2: '一二三四五六七八九十',
  3: '',
};

const numbered = (headings: Heading[], level: ReportOutlineEntry['level']): ReportOutlineEntry[] =>
  headings
    .filter(({ when = true }) => when)
    .flatMap(({ title, parts = [] }, i) => [
      { no: NUMERALS[level][i] ?? String(i + 1), title, level },
      ...(level === 3 ? [] : numbered(parts, level === 1 ? 2 : 3)),
    ]);

/** The chapters, sections and subsections that this report holds, in reading order. */
export function outlineOf(doc: ReportDoc): ReportOutlineEntry[] {
  const { signs, analysis, execution } = doc;
  const { chief, explain, pathogenesis } = signs.symptom;
  const pulseTaken = signs.pulse.source !== '未采集';
  const heartChecked = signs.ecg.length > 0 || signs.rhythms.length > 0;
  const generalChecked = signs.general.length > 0;
  const inspected = [signs.face, signs.tongue, signs.hand, doc.shots].some((found) => found.length > 0);
  const signsPresent = inspected || pulseTaken || heartChecked || generalChecked;
  const symptomPresent = Boolean(chief || explain || pathogenesis);
  const stateNamed = Boolean(analysis.constitution.name || analysis.pattern.name);
  const insightPresent = Boolean(doc.constitutionInsight);
  const tendencies = doc.probSymptoms.length > 0 || doc.probDiseases.length > 0;
  const planned = doc.wellness6.length > 0;
  // A child's parents are told there that the plan is no timetable for them.
  const scheduled = planned && !isChild(doc.meta);
  const headSpa = execution.headSpa.length > 0;
  const herbal = Boolean(execution.herbal.name);

  const chapters: Heading[] = [
    { title: '报告概述' },
    {
      title: '生命状态总述',
      parts: [
        { title: '生命状态量化' },
        { title: '健康状态评估概述' },
        { title: '专科健康评估', when: doc.special.score !== null },
      ],
    },
    {
      title: '状态分析',
      parts: [
        { title: '天文运气影响分析', parts: [{ title: '先天禀赋与当前影响', when: insightPresent }] },
        {
          title: '地理水土影响分析',
          parts: [{ title: '地域水土概览' }, { title: '与当前状态的关联影响', when: Boolean(doc.geo) }],
        },
        {
          title: '心身人事',
          parts: [
            { title: '中医望诊', when: signsPresent },
            { title: '症状体征解读', when: signsPresent },
            { title: '七情五志分析' },
            { title: '脉象', when: pulseTaken },
            { title: '心电检查', when: heartChecked },
            { title: '一般检查', when: generalChecked },
          ],
        },
      ],
    },
    {
      title: '气质与体质',
      when: stateNamed || insightPresent,
      parts: [
        { title: '综合健康状态分析', when: stateNamed },
        { title: '阴阳二十五人（五行气质）', when: insightPresent },
        { title: '九种体质辅助判定', when: insightPresent },
      ],
    },
    {
      title: '易患倾向提醒',
      when: symptomPresent || signs.diseases.length > 0 || tendencies,
      parts: [
        { title: '主要身体症状', when: symptomPresent },
        { title: '疾病风险', when: signs.diseases.length > 0 },
        { title: '易患症状与疾病倾向预警', when: tendencies },
      ],
    },
    {
      title: '养生方案',
      when: planned,
      parts: doc.wellness6.map(({ title, items }) => ({ title, when: items.length > 0 })),
    },
    {
      title: '康养执行方案',
      when: planned || headSpa || herbal,
      parts: [
        { title: '本周期执行总纲', when: scheduled },
        { title: '一日执行时刻表', when: scheduled },
        { title: '每周节奏与四周推进', when: scheduled },
        { title: '暂停与调整规则', when: scheduled },
        { title: '每日打卡清单', when: scheduled },
        { title: planned ? '传统外治 · 到店执行（头疗）' : '头疗', when: headSpa },
        { title: planned ? '药食同源 · 日常食疗' : '药食同源方案', when: herbal },
      ],
    },
  ];

  return [...numbered(chapters, 1), { no: '附', title: '温馨提示与评估依据', level: 1 }];
}
