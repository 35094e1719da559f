import type { DiseaseRisk, ReportDoc, ReportSigns } from '../model/reportDoc';

export const symptomRows = ({ chief, explain, pathogenesis }: ReportSigns['symptom']) =>
  [
    { k: '主症', v: chief },
    { k: '主症解释', v: explain },
    { k: '中医病机分析', v: pathogenesis },
  ].filter(({ v }) => v.trim());

export const riskGrounds = ({ basis }: DiseaseRisk) => `风险等级判断参考依据：${basis}`;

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
