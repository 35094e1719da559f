import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { ModuleAnalysis } from './moduleRecords';

type AnalysisCardProps = { icon: IconName; title: string; analysis: ModuleAnalysis };

/** Some sentences, with the old books on which they rest. */
export const AnalysisCard = ({ icon, title, analysis }: AnalysisCardProps) => (
  <ArchiveCard>
    <ArchiveSectionTitle icon={icon} title={title} />
    <AnalysisLines analysis={analysis} />
  </ArchiveCard>
);

export function AnalysisLines({ title, analysis }: { title?: string; analysis: ModuleAnalysis }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.lines}>
      {title && (
        <Text role="heading" weight="700">
          {title}
        </Text>
      )}
      {analysis.lines.map((line) => (
        <Text key={line} size="body">
          {line}
        </Text>
      ))}
      <Text size="note" tone="sub" style={[styles.source, { borderColor: palette.border }]}>
        {tpl(t, '典籍依据：{name}', { name: analysis.classics })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  source: { marginTop: 2, paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth },
});
