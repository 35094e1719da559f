import { StyleSheet, View } from 'react-native';

import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { labelled } from '@/i18n/joined';

export function ModelSources({ classics }: { classics: string }) {
  const { t } = useSettings();
  return (
    <ArchiveCard>
      <View style={styles.texts}>
        <Text size="detail" weight="600">
          {labelled(t, t('典籍依据'), classics)}
        </Text>
        <Text size="note" tone="sub">
          {t(
            '本模型基于中医「天地人三才」理论与现代健康监测数据构建，评分结果用于体质养生参考与生活方式指导，不构成医疗诊断或治疗建议。如有不适，请及时就医。',
          )}
        </Text>
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({ texts: { gap: 8 } });
