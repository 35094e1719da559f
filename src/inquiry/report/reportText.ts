import type { WellnessAdviceCategory, WellnessAdviceData } from '@/devices/advice/adviceRecords';
import { listed } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';

import type { InquiryReport, InquiryTemperament, SensingNote, StoredInquiry } from './inquiryReport';

const RULE = '━'.repeat(14);

/** Each value in the reader's words. What the service left out is empty, also in the midst of a sentence. */
const told = (t: Translate, values: Readonly<Record<string, unknown>>): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : t(`${value ?? ''}`),
    ]),
  );

const minorOf = ({ syndromeMinor }: InquiryReport, t: Translate) =>
  syndromeMinor ? tpl(t, '，兼{v}', { v: t(syndromeMinor) }) : '';

const stateOf = ({ stateWord }: InquiryTemperament, t: Translate) =>
  stateWord ? tpl(t, '（{v}）', { v: t(stateWord) }) : '';

/** The whole report as plain text, to be put wherever one likes. The advice follows once it is written. */
export function fullReportText(
  { report, constitution }: StoredInquiry,
  advice: WellnessAdviceData | undefined,
  t: Translate,
): string {
  const { lifeIndex: idx, level, riskLevel: risk, threeTalent, sensing, nineConstitutions } = report;
  return [
    RULE,
    t('澄岚 · 生命状态分析报告'),
    RULE,
    tpl(t, '生命指数：{idx}分｜状态：{level}｜风险等级：{risk}', told(t, { idx, level, risk })),
    '',
    t('【一 · 精气神】'),
    tpl(t, '精 {score}分：{note}', told(t, report.jing)),
    tpl(t, '气 {score}分：{note}', told(t, report.qi)),
    tpl(t, '神 {score}分：{note}', told(t, report.shen)),
    tpl(t, '平衡度 {score}分：{note}', told(t, report.balance)),
    '',
    t('【二 · 天地人三才】'),
    tpl(t, '天（时运气场）：{v}', told(t, { v: threeTalent.tian })),
    tpl(t, '地（居养环境）：{v}', told(t, { v: threeTalent.di })),
    tpl(t, '人（身心状态）：{v}', told(t, { v: threeTalent.ren })),
    tpl(t, '三才交汇：{v}', told(t, { v: threeTalent.link })),
    '',
    ...syndromeLines(report, t),
    ...(sensing
      ? [
          '',
          t('【四诊辨识】'),
          tpl(t, '望诊·舌面手象：{note}', noteOf(sensing.vision, t)),
          ...itemsOf(sensing.vision, t),
          tpl(t, '闻诊·声音：{note}', noteOf(sensing.voice, t)),
          ...itemsOf(sensing.voice, t),
          tpl(t, '闻诊·气味（五臭）：{note}', noteOf(sensing.smell, t)),
          ...itemsOf(sensing.smell, t),
        ]
      : []),
    ...(constitution ? temperamentLines(constitution, t) : []),
    ...(nineConstitutions?.length
      ? [
          '',
          t('【九种体质倾向】'),
          ...nineConstitutions.map(({ name, percent }) => `· ${t(name)} ${percent}%`),
        ]
      : []),
    ...(advice ? adviceLines(advice, t) : []),
    '',
    RULE,
    t('* 本报告基于AI辅助辨证，仅供参考，不构成医疗诊断。——澄岚APP'),
  ].join('\n');
}

function syndromeLines(report: InquiryReport, t: Translate): string[] {
  const { syndromeMain: main, yinYang, syndromeDetails, suggestions, avoid } = report;
  return [
    t('【三 · 辨证结论】'),
    tpl(t, '主证：{main}{minor}', told(t, { main, minor: minorOf(report, t) })),
    tpl(t, '阴阳：阴{yin}% 阳{yang}%（{state}）', told(t, yinYang)),
    tpl(t, '调治方向：{v}', told(t, { v: yinYang.advice })),
    ...(syndromeDetails ?? []).flatMap(({ title, evidence, dataBasis }) => [
      `· ${t(title)}`,
      ...(evidence?.length ? [tpl(t, '  辨证依据：{v}', { v: listed(t, evidence, '；') })] : []),
      ...(dataBasis?.length ? [tpl(t, '  数据来源：{v}', { v: listed(t, dataBasis, '；') })] : []),
    ]),
    t('建议：') + listed(t, suggestions ?? [], '；'),
    t('避免：') + listed(t, avoid ?? [], '；'),
  ];
}

const noteOf = (seen: SensingNote | undefined, t: Translate) => ({ note: t(seen?.note || '未采集') });
const itemsOf = (seen: SensingNote | undefined, t: Translate) =>
  (seen?.items ?? []).map((item) => `  · ${t(item)}`);

function temperamentLines(temperament: InquiryTemperament, t: Translate): string[] {
  const { deruDazName: ls, element: el, yinyang, code, name, title, englishName, health } = temperament;
  const { verse, verseSource, totem, persona, tags, oneLiner } = temperament;
  return [
    '',
    t('【四 · 五行气质】'),
    tpl(
      t,
      '《灵枢·阴阳二十五人》：{ls}{state}｜{el}形之人｜{yinyang}',
      told(t, { ls, state: stateOf(temperament, t), el, yinyang }),
    ),
    tpl(
      t,
      '命息雅称：{code}·{name}（{title}）{en}',
      told(t, { code, name, title, en: englishName && ` ${englishName}` }),
    ),
    ...(verse
      ? [tpl(t, '判词：「{verse}」{src}', told(t, { verse, src: verseSource && `——${t(verseSource)}` }))]
      : []),
    ...(totem ? [tpl(t, '图腾：{v}', { v: t(totem) })] : []),
    ...(persona ? [tpl(t, '气质详解：{v}', { v: t(persona) })] : []),
    ...(tags?.length ? [tpl(t, '特质：{v}', { v: listed(t, tags) })] : []),
    ...(oneLiner ? [tpl(t, '一句话：{v}', { v: t(oneLiner) })] : []),
    ...(health ? [tpl(t, '调养要点：宜食{food}；宜{exercise}；{time}；注意{warning}', told(t, health))] : []),
  ];
}

const adviceLines = ({ tcmAnalysis, categories }: WellnessAdviceData, t: Translate): string[] => [
  '',
  t('【五 · 关联分析】'),
  t(tcmAnalysis.overview),
  ...tcmAnalysis.aspects.map(({ title, summary }) =>
    tpl(t, '· {title}：{summary}', told(t, { title, summary })),
  ),
  '',
  t('【六 · 养生方案】'),
  ...categories.flatMap((category) => categoryLines(category, t)),
];

const categoryLines = ({ categoryName, items }: WellnessAdviceCategory, t: Translate): string[] => [
  '',
  `▍${t(categoryName)}`,
  ...items.flatMap(({ name, practiceTime: time, effectLabel: effect, brief, sections, taboo }) => [
    tpl(t, '◆ {name}（{time}｜{effect}）', told(t, { name, time, effect })),
    `  ${t(brief)}`,
    ...(sections ?? []).map(({ label, value }) => tpl(t, '  · {label}：{value}', told(t, { label, value }))),
    ...(taboo ? [tpl(t, '  注意：{v}', { v: t(taboo) })] : []),
  ]),
];

/** A few lines for friends. */
export function reportShareText({ report, constitution }: StoredInquiry, t: Translate): string {
  const { lifeIndex: idx, level, syndromeMain: main, jing, qi, shen } = report;
  return tpl(
    t,
    '我刚在澄岚完成了AI探询全息辨证：生命指数{idx}分（{level}），辨证为「{main}{minor}」{c}。精气神：精{jing} 气{qi} 神{shen}。天地人三才，尽知天机。#澄岚五行 #AI探询',
    told(t, {
      idx,
      level,
      main,
      minor: minorOf(report, t),
      c:
        constitution &&
        tpl(
          t,
          '，五行气质为《灵枢》所载「{ls}」{state}，雅称{code}·{name}',
          told(t, {
            ls: constitution.deruDazName,
            state: stateOf(constitution, t),
            code: constitution.code,
            name: constitution.name,
          }),
        ),
      jing: jing.score,
      qi: qi.score,
      shen: shen.score,
    }),
  );
}
