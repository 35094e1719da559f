import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { BANDS_RISK4 } from '../../content/palette';
import { DISEASE_LEAD } from '../../content/paragraphs';
import type { ReportDoc } from '../../model/reportDoc';
import { riskGrounds, symptomRows, tendencyLists } from '../../wording/tendencies';
import { ProbList } from '../blocks/ProbList';
import { SubH, SubRow } from '../paper/headings';
import { RiskGauge } from '../paper/scales';
import { KVTable } from '../paper/tables';
import { Body, Bold, Ink } from '../paper/type';
import type { Part } from './parts';

export const tendencyChapter = (doc: ReportDoc, part: Part) => (
  <>
    {part('易患倾向提醒')}
    {part('主要身体症状', <KVTable rows={symptomRows(doc.signs.symptom)} />)}
    {part(
      '疾病风险',
      <>
        <Body>{DISEASE_LEAD}</Body>
        {doc.signs.diseases.map((disease, i) => (
          <View key={disease.name} style={i > 0 && styles.next}>
            <Ink weight="700">
              ({i + 1}) {disease.name}
            </Ink>
            <Body>{disease.text}</Body>
            <SubRow text="风险等级判断" source={disease.source} />
            <RiskGauge r={{ level: disease.level, bands: BANDS_RISK4, note: riskGrounds(disease) }} />
          </View>
        ))}
      </>,
    )}
    {part(
      '易患症状与疾病倾向预警',
      <>
        <Body>
          下列百分数是<Bold>相对倾向分</Bold>
          ，由本次望诊、问诊、体征与体质偏颇的证据强度折算而来，用来看「哪一项更需要先管」，并不是临床发病率。
        </Body>
        {tendencyLists(doc).map(({ title, rows }) => (
          <Fragment key={title}>
            <SubH text={title} />
            <ProbList rows={rows} />
          </Fragment>
        ))}
      </>,
    )}
  </>
);

const styles = StyleSheet.create({ next: { marginTop: 16 * REACH } });
