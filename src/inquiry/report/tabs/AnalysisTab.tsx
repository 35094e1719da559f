import { ActivityIndicator, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import type { WellnessAdviceData } from '@/devices/advice/adviceRecords';
import { TcmAspectCard } from '@/devices/advice/TcmAspectCard';

import { GlassCard } from '../../look/GlassCard';
import { SourceHead } from '../../look/SourceHead';

type AnalysisTabProps = { advice?: WellnessAdviceData; isPending: boolean };

/** How the syndrome hangs together with organs, blood, meridians and constitution. */
export function AnalysisTab({ advice, isPending }: AnalysisTabProps) {
  const { palette, t } = useSettings();
  if (!advice && isPending) {
    return (
      <GlassCard style={styles.waiting}>
        <ActivityIndicator color={palette.primary} />
        <Announced size="body" tone="sub" style={styles.centred}>
          {t('AI 正在细化关联分析，基于本次辨证结论推演脏腑/气血/经络/体质关联…')}
        </Announced>
      </GlassCard>
    );
  }
  return (
    <GlassCard>
      <SourceHead title="关联分析" />
      <Text size="body">
        {advice ? advice.tcmAnalysis.overview : t('关联分析暂未就绪，可稍后重新打开本报告查看')}
      </Text>
      {advice?.tcmAnalysis.aspects.map(({ title, summary, detail }) => (
        <TcmAspectCard key={title} aspect={{ title: t(title), summary: t(summary), detail: t(detail) }} />
      ))}
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', gap: 14, paddingVertical: 36 },
  centred: { textAlign: 'center' },
});
