import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';

import { P } from '../../content/palette';
import { isJudged } from '../../html/chapters/basis';
import { lifeFormula, vitalParts, vitalSource } from '../../html/chapters/lifeScores';
import type { ReportMetrics } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { lifeNote, missingTable, NO_LIFE_SCORES } from '../../wording/lifeState';
import { SubH } from '../paper/headings';
import { DataTable } from '../paper/tables';
import { Body, Ink, Small } from '../paper/type';
import { BarRow } from './bars';
import { placeName } from './GeographyBlock';

type VitalBlockProps = { doc: ReportDoc; m: ReportMetrics };

const PART_COLORS = [P.brand, P.teal, P.orange];
const ELEMENT_COLORS: Record<FiveElement, string> = {
  木: P.teal,
  火: P.red,
  土: P.orange,
  金: P.sub,
  水: P.brand,
};

export function VitalBlock({ doc, m }: VitalBlockProps) {
  const { geo } = doc;
  const judged = isJudged(doc);
  return (
    <View>
      {judged ? <LifeIndex doc={doc} m={m} /> : <Missing doc={doc} />}
      {m.eTotal > 0 && (
        <>
          <SubH text="八字五行分布" />
          {ELEMENTS.map((element) => (
            <BarRow
              key={element}
              label={element}
              value={m.e5[element] ?? 0}
              max={m.eTotal}
              color={ELEMENT_COLORS[element]}
            />
          ))}
        </>
      )}
      {geo && (
        <Ink size="mark" color={P.sub} style={styles.place}>
          地域水土（联网）：{placeName(geo)} · 海拔 {Math.round(geo.elevation)}m · {geo.climate} ·{' '}
          {geo.waterSoil}
        </Ink>
      )}
      {judged && <Small>{lifeNote(doc)}</Small>}
    </View>
  );
}

/** In place of scores that would describe nobody. */
const Missing = ({ doc }: { doc: ReportDoc }) => (
  <>
    <Body>{NO_LIFE_SCORES}</Body>
    <DataTable {...missingTable(doc)} />
  </>
);

const LifeIndex = ({ doc, m }: VitalBlockProps) => (
  <>
    <View style={styles.hero}>
      <View style={styles.index}>
        <Ink size="figure" weight="800" color={P.brand}>
          {m.life}
        </Ink>
        <Ink size="mark" color={P.tick}>
          / 100
        </Ink>
      </View>
      <View style={styles.formula}>
        <Ink size="detail" weight="700" color={P.brand}>
          生命指数 LVI
        </Ink>
        <Ink size="mark">{lifeFormula(m)}</Ink>
        <Ink size="mark" color={P.tick}>
          {vitalSource(doc)}
        </Ink>
      </View>
    </View>
    <SubH text="精气神三分量" />
    {vitalParts(m).map(({ name, about, value }, i) => (
      <BarRow key={name} label={`${name} · ${about}`} value={value} max={100} color={PART_COLORS[i]} />
    ))}
    <SubH text="三才评分（辅助）" />
    <DataTable
      head={['维度', '评分', '依据']}
      rows={[
        { cells: ['天', String(m.tian), m.tianBasis] },
        { cells: ['地', String(m.di), m.diBasis] },
        { cells: ['人', String(m.ren), `望诊完整度 ${Math.round(m.cover * 100)}% · 按证型与体质折算`] },
      ]}
      widths={[0.8, 0.8, 4.4]}
    />
  </>
);

const styles = StyleSheet.create({
  hero: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16 * REACH,
    paddingHorizontal: 16 * REACH,
    paddingVertical: 12 * REACH,
    borderRadius: 8,
    backgroundColor: P.wash,
  },
  index: { alignItems: 'center' },
  formula: { flex: 1, gap: 2 * REACH },
  place: {
    marginTop: 8 * REACH,
    padding: 8 * REACH,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: P.wash,
  },
});
