import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { yinYangOfPillars } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { dayMasterText, NO_CHART, pillarTable, shownChart } from '../../wording/innate';
import { SubH } from '../paper/headings';
import { DataTable } from '../paper/tables';
import { Body, Bold, Ink, Small } from '../paper/type';
import { YinYangBar } from './bars';

export function AstronomyBlock({ doc }: { doc: ReportDoc }) {
  const { sky } = doc;
  const chart = shownChart(doc);
  return (
    <>
      {chart ? (
        <>
          <SubH text="四柱排盘" />
          <DataTable
            head={['年柱', '月柱', '日柱', '时柱']}
            rows={[{ cells: [chart.year, chart.month, chart.day, chart.hour] }]}
          />
          <Body>
            日主 {chart.dayMaster}（{chart.dayMasterElement}），最旺 {chart.dominant}，最弱 {chart.weakest}
            {chart.term && ` · ${chart.term}`}。
          </Body>
        </>
      ) : (
        <Body>本次档案未提供完整出生信息，未做四柱排盘；五行与运气分析从略。</Body>
      )}
      {sky && (
        <Body>
          当日气象：{sky.text || '未取到'}，气温 {sky.temp}℃
          {sky.humidity !== null && `，湿度 ${sky.humidity}%`}
          {sky.aqi !== undefined && `，AQI ${sky.aqi}`}。
        </Body>
      )}
      <SubH text="先天禀赋与当前影响" />
      <Innate doc={doc} />
      <Small>{doc.constitutionInsight.impact.note}</Small>
    </>
  );
}

function Innate({ doc: { constitutionInsight, yinYang } }: { doc: ReportDoc }) {
  const { impact } = constitutionInsight;
  const current = yinYang && yinYang.yang + yinYang.yin > 0 && (
    <YinYangBar label="当前阴阳（本次探询）" parts={yinYang} note={yinYang.state && `当前${yinYang.state}`} />
  );
  if (!impact.baziKnown)
    return (
      <>
        <Body>{impact.bullets[0] ?? NO_CHART}</Body>
        {impact.advice.length > 0 && <Body>{impact.advice[0]}</Body>}
        {current}
      </>
    );
  return (
    <>
      <DataTable {...pillarTable(impact)} />
      <Body>{dayMasterText(impact)}</Body>
      <YinYangBar
        label="先天阴阳（四柱八字）"
        parts={yinYangOfPillars(impact.pillars)}
        note="阳干阳支 / 阴干阴支"
      />
      {current}
      {!!yinYang?.advice && (
        <Body>
          <Bold>调护要点：</Bold>
          {yinYang.advice}
        </Body>
      )}
      <View style={styles.bullets}>
        {impact.bullets.map((bullet, i) => (
          <Ink key={i} size="note">
            （{i + 1}）{bullet}
          </Ink>
        ))}
      </View>
      {impact.advice.map((text, i) => (
        <Body key={i}>{text}</Body>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ bullets: { gap: 4 * REACH, marginBottom: 10 * REACH } });
