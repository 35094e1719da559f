import type { DiseaseRisk, ReportDoc, ReportSymptom } from '../model/reportDoc';
import { byUrgency } from '../model/risks';

/** Said before complaints that nobody has made; empty where somebody did. */
export const symptomOrigin = ({ source }: ReportSymptom): string =>
  source === '推导' ? '按出生日期推算的易见不适，不是你说出或本次查出的。' : '';

export const symptomRows = (symptom: ReportSymptom) => {
  const { chief, explain, pathogenesis } = symptom;
  return [
    { k: '来源', v: symptomOrigin(symptom) },
    { k: '主症', v: chief },
    { k: '主症解释', v: explain },
    { k: '中医病机分析', v: pathogenesis },
  ].filter(({ v }) => v.trim());
};

export const riskGrounds = ({ basis }: DiseaseRisk) => `来源：按出生日期推算。疾病说明参考：${basis}`;

/** What the numbers are, with the middle part in bold. */
export const TENDENCY_INTRO = [
  '下列百分数是',
  '相对倾向分',
  '，用来看「哪一项更需要先管」。每一项的「依据」写明它来自本次探询与测量，还是按出生日期推算；负担分指年龄、体重与设备读数里，测到的几项中超出了几项。',
] as const;

export const TENDENCY_NOTE = '症状来自本次探询与测量，疾病按出生日期推算；数值是相对倾向，不是临床发病率。';

const MOST_TO_BEGIN_WITH = 3;

/**
 * What the customer has told comes first, then what was found. What their birth makes likely is told where nothing else is.
 */
export function firstToCareFor({ underCare, probSymptoms, probDiseases }: ReportDoc) {
  const isKnown = underCare.length + probSymptoms.length > 0;
  return {
    underCare,
    tendencies: byUrgency(isKnown ? probSymptoms : probDiseases).slice(
      0,
      Math.max(0, MOST_TO_BEGIN_WITH - underCare.length),
    ),
  };
}

/** Nothing urges where there are mere guesses. */
export function firstTitle(doc: ReportDoc): string {
  const { underCare, tendencies } = firstToCareFor(doc);
  const count = `${'零一两三四五六七八九'[underCare.length + tendencies.length] ?? '几'}项`;
  return underCare.length + doc.probSymptoms.length > 0 ? `最需先管的${count}` : `平日留意的${count}`;
}

/** The two kinds of tendencies, each with its numbered title; a kind without any is left out. */
export const tendencyLists = ({ probSymptoms, probDiseases }: ReportDoc) =>
  [
    { title: '易患症状', rows: probSymptoms },
    { title: '易患疾病类型', rows: probDiseases },
  ]
    .filter(({ rows }) => rows.length > 0)
    .map(({ title, rows }, i) => ({
      title: `${i + 1}. ${title}`,
      // The word stands before every one of them.
      rows: rows.map((row) => ({ ...row, watch: row.watch.replace(/^建议 */, '') })),
    }));
