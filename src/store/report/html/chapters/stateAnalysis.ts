import type { ReportDoc } from '../../model/reportDoc';
import { NO_SYMPTOMS } from '../../wording/inspection';
import { symptomOrigin } from '../../wording/tendencies';
import { body } from '../elements';
import { markup, type Insert } from '../markup';
import type { ReportLinks } from '../reportLinks';
import { emotions } from './emotions';
import { innateBlock, astronomyBlock } from './heavens';
import { inspection } from './inspection';
import { generalChecks, heartChecks, pulseBlock } from './measurements';
import type { HtmlPart } from './parts';
import { geographyBlock, geoImpactBlock } from './place';

export const stateHtml = (doc: ReportDoc, part: HtmlPart, links: ReportLinks): Insert => [
  part('状态分析'),
  part('天文运气影响分析', () => astronomyBlock(doc)),
  part('先天禀赋与当前影响', () => innateBlock(doc)),
  part('地理水土影响分析'),
  part('地域水土概览', () => geographyBlock(doc)),
  part('与当前状态的关联影响', () => geoImpactBlock(doc)),
  part('心身人事'),
  part('中医望诊', () => inspection(doc, links)),
  part('症状体征解读', () => symptomReading(doc)),
  part('七情五志分析', () => emotions(doc)),
  part('脉象', () => pulseBlock(doc.signs.pulse)),
  part('心电检查', () => heartChecks(doc)),
  part('一般检查', () => generalChecks(doc)),
];

function symptomReading({ signs: { symptom } }: ReportDoc): Insert {
  if (!symptom.explain && !symptom.pathogenesis) return body(NO_SYMPTOMS);
  const origin = symptomOrigin(symptom);
  return [
    origin && body(origin),
    symptom.explain && body(symptom.explain),
    symptom.pathogenesis && body([markup`<b>中医病机：</b>`, symptom.pathogenesis]),
  ];
}
