import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';

type FindingCardProps = { icon: IconName; title: string; extra?: ReactNode; children: ReactNode };

/** One side of what an examination has found. */
export function FindingCard({ icon, title, extra, children }: FindingCardProps) {
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon={icon} title={title} extra={extra} />
      <View style={styles.content}>{children}</View>
    </ArchiveCard>
  );
}

type LinesProps = { texts: readonly string[]; icon?: IconName; tone?: keyof Palette };

/** Findings or advice, one a line. */
export const FindingLines = ({ texts, icon = 'leaf-outline', tone = 'primary' }: LinesProps) =>
  texts.map((text, index) => (
    <View key={index} style={styles.line}>
      <View style={styles.mark}>
        <Icon name={icon} size={14} tone={tone} />
      </View>
      <Text size="body" style={styles.fill}>
        {text}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  content: { gap: 10 },
  line: { flexDirection: 'row', gap: 8 },
  mark: { paddingTop: 4 },
  fill: { flex: 1 },
});
