import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { BANDS_RISK4 } from '../../content/palette';
import { DISEASE_LEAD } from '../../content/paragraphs';
import type { ReportDoc } from '../../model/reportDoc';
import { riskGrounds, symptomRows, TENDENCY_INTRO, tendencyLists } from '../../wording/tendencies';
import { ProbList } from '../blocks/ProbList';
import { SubH, SubRow } from '../paper/headings';
import { RiskGauge } from '../paper/scales';
import { KVTable } from '../paper/tables';
import { Body, Bold, Ink } from '../paper/type';
import type { Part } from './parts';

const [before, name, after] = TENDENCY_INTRO;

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
          {before}
          <Bold>{name}</Bold>
          {after}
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
