import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { legible } from '../../html/charts/colors';
import { areFeelingsJudged } from '../../html/chapters/basis';
import { careOf, EMO_SPEC, type Emotion, type ReportMetrics } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import { NO_EMOTION_SCORES } from '../../wording/inspection';
import { SubH } from '../paper/headings';
import { Body, Ink, Small } from '../paper/type';
import { BarRow } from './bars';

const COLORS: Record<Emotion, string> = { 怒: P.red, 喜: P.orange, 思: P.orange, 忧: P.sub, 恐: P.brand };

const levelOf = (score: number) =>
  score >= 62 ? '偏高' : score >= 45 ? '偏亢' : score < 30 ? '偏弱' : '平和';

const EMOTIONS = Object.keys(EMO_SPEC) as Emotion[];

export const EmotionBlock = ({ doc, m }: { doc: ReportDoc; m: ReportMetrics }) => (
  <>
    {areFeelingsJudged(doc) ? <Scores emo={m.emo} /> : <Body>{NO_EMOTION_SCORES}</Body>}
    <SubH text="逐志详述与调护" />
    {EMOTIONS.map((k, i) => {
      const { organ, moods, look, impact } = EMO_SPEC[k];
      const care = careOf(k, doc);
      return (
        <View key={k} style={styles.detail}>
          <Ink size="note" weight="700" color={P.brand}>
            {i + 1}、{k}志 · {organ}
          </Ink>
          <Ink>具体情绪：{moods}</Ink>
          <Ink>常见表现：{look}</Ink>
          <Ink>影响：{impact}</Ink>
          <Small>调护：{care.join('；')}</Small>
        </View>
      );
    })}
  </>
);

const Scores = ({ emo }: Pick<ReportMetrics, 'emo'>) => (
  <>
    <SubH text="七情辨识" />
    {EMOTIONS.map((k) => (
      <View key={k} style={styles.card}>
        <View style={styles.head}>
          <Ink weight="700" color={legible(COLORS[k])}>
            {k}志 · {EMO_SPEC[k].organ}
          </Ink>
          <Ink size="mark" weight="700" color={legible(COLORS[k])}>
            {levelOf(emo[k])} {emo[k]}
          </Ink>
        </View>
        <BarRow label="倾向" value={emo[k]} max={100} color={COLORS[k]} />
        <Ink size="mark" color={P.sub}>
          {EMO_SPEC[k].moods}
        </Ink>
      </View>
    ))}
    <Small>来源：依证型推导。评分体系是五志（五脏配五志）；悲附于忧、惊附于恐，取同一分值。</Small>
  </>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: 8 * REACH,
    padding: 12 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: P.line,
    backgroundColor: P.wash,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 * REACH },
  detail: {
    marginBottom: 12 * REACH,
    paddingLeft: 10 * REACH,
    borderLeftWidth: 2,
    borderColor: P.teal,
  },
});
