import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import type { ReportDoc } from '../../model/reportDoc';
import { DISCLAIMER } from '../../wording/closing';
import { EvidenceBlock } from '../paper/EvidenceBlock';
import { Hair, SectionH, SubH } from '../paper/headings';
import { Body, Ink } from '../paper/type';
import type { Part } from './parts';
import { ShareQr } from './ShareQr';

export const appendix = ({ notice, evidence, refs, meta }: ReportDoc, part: Part, shareUrl?: string) =>
  part(
    '温馨提示与评估依据',
    <>
      <SectionH text="温馨提示" />
      <Body>{notice}</Body>
      <SectionH text="报告评估依据" />
      <EvidenceBlock groups={evidence} />
      {refs.length > 0 && <SubH text="补充文献" />}
      {refs.map((text) => (
        <Ink key={text} size="mark" style={styles.reference}>
          {text}
        </Ink>
      ))}
      <View style={styles.foot}>
        <ShareQr url={shareUrl} size={96} />
        <Hair brand />
        <Ink size="mark" color={P.tick}>
          {DISCLAIMER}
        </Ink>
        <View style={styles.line}>
          <Ink size="mark" color={P.brand}>
            No.{meta.no}
          </Ink>
          <Ink size="mark" color={P.brand}>
            检测时间：{meta.date}
          </Ink>
        </View>
      </View>
    </>,
  );

const styles = StyleSheet.create({
  reference: { marginBottom: 4 * REACH },
  foot: { marginTop: 20 * REACH },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 * REACH },
});
