import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { TYPE } from '@/core/theme/type';

import { FeedText } from '../look/FeedLook';
import { feedStyles, useQcStyles } from '../look/feedColors';

/** The recipe of a blend of oils: its first line names it. */
export function AromaBlock({ content }: { content: string }) {
  const styles = useStyles();
  const qcStyles = useQcStyles();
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
        <Icon name="leaf" size={15} tone="safe" />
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

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    block: {
      gap: 4,
      paddingHorizontal: 14,
      paddingVertical: 12,
      borderRadius: 12,
      borderStartWidth: 3,
      borderColor: colors.success,
      backgroundColor: colors.leaf,
    },
    badge: { color: colors.success, backgroundColor: colors.leaf },
    name: { fontWeight: '700' },
    step: { fontSize: TYPE.body, lineHeight: 22 },
  }),
);
