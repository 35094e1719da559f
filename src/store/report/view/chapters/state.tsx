import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { metricsOf } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { GENERAL_NOTE, generalTable, HEART_NOTE, heartTable, rhythmTable } from '../../wording/checks';
import { INSPECTION_TITLES, NO_SYMPTOMS } from '../../wording/inspection';
import { symptomOrigin } from '../../wording/tendencies';
import { AstronomyBlock } from '../blocks/AstronomyBlock';
import { EmotionBlock } from '../blocks/EmotionBlock';
import { GeographyBlock } from '../blocks/GeographyBlock';
import { PulseBlock } from '../blocks/PulseBlock';
import { ShotGrid } from '../blocks/ShotGrid';
import { SubRow } from '../paper/headings';
import { MetricGauge, RiskGauge } from '../paper/scales';
import { DataTable } from '../paper/tables';
import { Body, Bold, Ink } from '../paper/type';
import type { Part } from './parts';

export const stateChapter = (doc: ReportDoc, part: Part) => (
  <>
    {part('状态分析')}
    {part('天文运气影响分析', <AstronomyBlock doc={doc} />)}
    {part('地理水土影响分析', <GeographyBlock doc={doc} />)}
    {part('心身人事')}
    {part('中医望诊', inspection(doc))}
    {part('症状体征解读')}
    <SymptomReading {...doc.signs} />
    {part('七情五志分析', <EmotionBlock doc={doc} m={metricsOf(doc)} />)}
    {part('脉象', <PulseBlock pulse={doc.signs.pulse} />)}
    {part('心电检查', heartChecks(doc))}
    {part('一般检查', <GeneralChecks {...doc.signs} />)}
  </>
);

const inspection = ({ shots, signs }: ReportDoc) => {
  const inspected = [
    { title: INSPECTION_TITLES.face, rows: signs.face, source: signs.faceSource },
    { title: INSPECTION_TITLES.tongue, rows: signs.tongue, source: signs.tongueSource },
    { title: INSPECTION_TITLES.hand, rows: signs.hand, source: signs.handSource },
  ].filter(({ rows }) => rows.length > 0);
  return (
    <>
      {shots.length > 0 && <ShotGrid shots={shots} />}
      {inspected.map(({ title, rows, source }) => (
        <Fragment key={title}>
          <SubRow text={title} source={source} />
          <DataTable rows={rows} widths={[1.2, 2.6, 3.6]} />
        </Fragment>
      ))}
    </>
  );
};

function SymptomReading({ symptom }: Pick<ReportDoc['signs'], 'symptom'>) {
  const { explain, pathogenesis } = symptom;
  if (!explain && !pathogenesis) return <Body>{NO_SYMPTOMS}</Body>;
  const origin = symptomOrigin(symptom);
  return (
    <>
      {!!origin && <Body>{origin}</Body>}
      {!!explain && <Body>{explain}</Body>}
      {!!pathogenesis && (
        <Body>
          <Bold>中医病机：</Bold>
          {pathogenesis}
        </Body>
      )}
    </>
  );
}

const heartChecks = ({ signs: { ecg, rhythms } }: ReportDoc) => (
  <>
    {ecg.length > 0 && (
      <>
        <Explanation text={HEART_NOTE} />
        <Bracket text="【基础指标】" />
        <DataTable {...heartTable(ecg)} />
        {ecg.map((index, i) => (
          <Fragment key={index.key}>
            <SubRow text={`(${i + 1}) ${index.label}`} source={index.source} />
            <MetricGauge g={index} />
          </Fragment>
        ))}
      </>
    )}
    {rhythms.length > 0 && (
      <>
        <Bracket text="【心律异常风险】" />
        <DataTable {...rhythmTable(rhythms)} />
        {rhythms.map((risk, i) => (
          <Fragment key={risk.key}>
            <SubRow text={`(${i + 1}) ${risk.label}`} source={risk.source} />
            <RiskGauge r={risk} />
          </Fragment>
        ))}
      </>
    )}
  </>
);

const GeneralChecks = ({ general }: ReportDoc['signs']) => (
  <>
    <Explanation text={GENERAL_NOTE} />
    <DataTable {...generalTable(general)} />
  </>
);

const Explanation = ({ text }: { text: string }) => (
  <Body>
    <Bold>说明：</Bold>
    {text}
  </Body>
);

const Bracket = ({ text }: { text: string }) => (
  <Ink size="note" weight="700" style={styles.bracket}>
    {text}
  </Ink>
);

const styles = StyleSheet.create({ bracket: { marginVertical: 6 * REACH } });
