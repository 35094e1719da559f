import type { ReportDoc, ReportPulse } from '../../model/reportDoc';
import {
  GENERAL_NOTE,
  generalTable,
  HEART_NOTE,
  heartTable,
  pulseLine,
  rhythmTable,
  wristRows,
} from '../../wording/checks';
import { lead, srcTag, subRow } from '../elements';
import { metricGauge, riskGauge } from '../gauges';
import { markup, type Insert } from '../markup';
import { reportTable } from '../tables';

export function pulseBlock(pulse: ReportPulse): Insert {
  const wrist = (title: string, values: readonly string[]) => markup`
    <div class="hand">
      <div class="hand-t">${title}</div>
      ${wristRows(values).map(
        ({ position, value }) => markup`<div class="hand-r"><span>${position}</span><b>${value}</b></div>`,
      )}
    </div>`;
  return [
    markup`<div class="hand-wrap">${wrist('左手', pulse.left)}${wrist('右手', pulse.right)}</div>`,
    markup`
      <div class="pulse-foot">
        <span>${pulseLine(pulse)}</span>
        ${srcTag(pulse.source)}
      </div>`,
  ];
}

const explanation = (text: string) => lead([markup`<b>说明：</b>`, text]);

const bracket = (label: string) => markup`<div class="bracket">${label}</div>`;

export const heartChecks = ({ signs: { ecg, rhythms } }: ReportDoc): Insert => [
  explanation(HEART_NOTE),
  ecg.length > 0 && [
    bracket('【基础指标】'),
    reportTable(heartTable(ecg)),
    ecg.map((index, i) => [subRow(`(${i + 1}) ${index.label}`, index.source), metricGauge(index)]),
  ],
  rhythms.length > 0 && [
    bracket('【心律异常风险】'),
    reportTable(rhythmTable(rhythms)),
    rhythms.map((risk, i) => [subRow(`(${i + 1}) ${risk.label}`, risk.source), riskGauge(risk)]),
  ],
];

export const generalChecks = ({ signs: { general } }: ReportDoc): Insert => [
  explanation(GENERAL_NOTE),
  reportTable(generalTable(general)),
];
