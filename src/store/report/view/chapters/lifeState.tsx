import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { BANDS_SLEEP, P } from '../../content/palette';
import { metricsOf } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { overviewFacts, riskTable, stateOrigin } from '../../wording/lifeState';
import { VitalBlock } from '../blocks/VitalBlock';
import { LevelScale } from '../paper/scales';
import { DataTable } from '../paper/tables';
import { Body, Bold, Ink } from '../paper/type';
import type { Part } from './parts';

export const lifeStateChapter = (doc: ReportDoc, part: Part) => (
  <>
    {part('生命状态总述')}
    {part('生命状态量化', <VitalBlock doc={doc} m={metricsOf(doc)} />)}
    {part('健康状态评估概述', <Overview doc={doc} />)}
    {part('专科健康评估', <SleepAssessed doc={doc} />)}
  </>
);

function Overview({ doc }: { doc: ReportDoc }) {
  const { intro, advice } = doc.overview;
  const facts = overviewFacts(doc);
  const risks = riskTable(doc);
  const origin = stateOrigin(doc);
  return (
    <>
      {!!origin && <Body>{origin}</Body>}
      {facts.length > 0 && (
        <View style={styles.facts}>
          {facts.map((fact) => (
            <Labeled key={fact.label} {...fact} />
          ))}
        </View>
      )}
      {!!intro && <Body>{intro}</Body>}
      {risks && <DataTable {...risks} />}
      <Body>{advice}</Body>
    </>
  );
}

const Labeled = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.labeled}>
    <Ink size="mark" color={P.tick}>
      {label}
    </Ink>
    <Ink weight="700" color={P.brand}>
      {value}
    </Ink>
  </View>
);

const SleepAssessed = ({ doc: { special } }: { doc: ReportDoc }) => (
  <>
    <LevelScale
      value={special.score}
      max={special.max}
      bands={BANDS_SLEEP}
      levels={special.levels}
      level={special.level}
    />
    <Body>
      <Bold>等级说明：</Bold>
      {special.note}
    </Body>
  </>
);

const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    gap: 12 * REACH,
    marginBottom: 10 * REACH,
    padding: 12 * REACH,
    borderRadius: 6,
    backgroundColor: P.wash,
  },
  labeled: { flex: 1, gap: 2 * REACH },
});
