import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

type AdviceBlockProps = { embedded: boolean; title?: string; aside?: ReactNode; children: ReactNode };

export function AdviceBlock({ embedded, title, aside, children }: AdviceBlockProps) {
  const { palette } = useSettings();
  return (
    <View style={!embedded && [styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      {title && (
        <View style={styles.head}>
          <Text role="heading" size="heading" weight="700" style={styles.title}>
            {title}
          </Text>
          {aside}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: 20, borderWidth: 1 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
