import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import type { EvidenceGroup } from '../../model/reportDoc';
import { EVIDENCE_NOTE, evidenceLines } from '../../wording/closing';
import { Ink } from './type';

export const EvidenceBlock = ({ groups }: { groups: readonly EvidenceGroup[] }) => (
  <View>
    {groups.map((group) => (
      <View key={group.group} style={styles.group}>
        <Ink size="note" weight="700" color={P.brand}>
          {group.group}
        </Ink>
        {evidenceLines(group).map((line) => (
          <Ink key={line} size="mark">
            {line}
          </Ink>
        ))}
      </View>
    ))}
    <Ink size="mark" color={P.tick}>
      {EVIDENCE_NOTE}
    </Ink>
  </View>
);

const styles = StyleSheet.create({ group: { gap: 3 * REACH, marginBottom: 10 * REACH } });
