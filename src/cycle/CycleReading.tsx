import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

import { Hint, cycleStyles as parts } from './cycleParts';
import type { MenstrualInsight } from './cycleRecords';
import { groupCycleAdvice } from './groupCycleAdvice';

/** Her cycle as Chinese medicine reads it, and what does her good. */
export function CycleReading({ insight }: { insight: MenstrualInsight | null | undefined }) {
  const { palette, t } = useSettings();
  return (
    <Group title={t('中医解读')}>
      <View style={parts.content}>
        {insight ? (
          <>
            <Text size="body">{t(insight.summary)}</Text>
            <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
              <Text size="body">{t(insight.tcmAnalysis)}</Text>
            </View>
            {groupCycleAdvice(insight.advice ?? []).map(({ title, icon, items }) => (
              <View key={title} style={styles.group}>
                <View style={styles.line}>
                  <Icon name={icon} size={16} tone="primary" />
                  <Text size="body" weight="700">
                    {t(title)}
                  </Text>
                </View>
                {items.map((item, index) => (
                  <Text key={index} size="body" tone="sub">
                    {`· ${t(item)}`}
                  </Text>
                ))}
              </View>
            ))}
            {!!insight.warnings?.length && (
              <View style={[styles.box, { backgroundColor: hexToRgba(palette.danger, 0.08) }]}>
                {insight.warnings.map((warning) => (
                  <View key={warning} style={styles.line}>
                    <Icon name="warning-outline" size={16} tone="danger" />
                    <Text size="detail" tone="danger" style={parts.half}>
                      {t(warning)}
                    </Text>
                  </View>
                ))}
              </View>
            )}
            <Hint text={t(insight.disclaimer)} />
          </>
        ) : (
          <Hint text={t('暂无中医解读，记录经期后自动生成')} />
        )}
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 14, borderRadius: 14 },
  group: { gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
