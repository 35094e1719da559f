import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { TYPE } from '@/core/theme/type';

import { FeedText } from '../look/FeedLook';
import { QC, qcStyles } from '../look/qc';

/** The recipe of a blend of oils: its first line names it. */
export function AromaBlock({ content }: { content: string }) {
  const { t } = useSettings();
  const lines = content
    .split(/\r?\n/)
    .map((line) => line.trim())
    .filter(Boolean);
  if (lines.length === 0) return null;
  const [name, ...steps] = lines;
  return (
    <View style={styles.block}>
      <View style={qcStyles.metaRow}>
        <Icon name="leaf" size={15} color={QC.success} />
        <FeedText look="tag" style={styles.badge}>
          {t('香方')}
        </FeedText>
      </View>
      <FeedText look="content" style={styles.name}>
        {name}
      </FeedText>
      {steps.map((step, place) => (
        <FeedText key={place} look="content" style={styles.step}>
          {step}
        </FeedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 12,
    borderStartWidth: 3,
    borderColor: QC.success,
    backgroundColor: 'rgba(62,142,90,0.07)',
  },
  badge: { color: QC.success, backgroundColor: 'rgba(62,142,90,0.12)' },
  name: { fontWeight: '700' },
  step: { fontSize: TYPE.body, lineHeight: 22 },
});
