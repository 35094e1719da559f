import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { API } from '@/core/config/deployment';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';

type SenderProps = { name: string; time?: string; isUnread?: boolean; children?: ReactNode };

/** Who has written, and when; what can be done with it stands at the end. */
export function Sender({ name, time, isUnread, children }: SenderProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.sender}>
      <PictureView source={`${API}/assets/app-logo.png`} style={styles.logo} />
      <View style={styles.words}>
        <View style={styles.name}>
          <Text size="body" weight="600" numberOfLines={1} style={styles.shrinking}>
            {name}
          </Text>
          {isUnread && (
            <View
              accessible
              role="img"
              aria-label={t('未读')}
              style={[styles.dot, { backgroundColor: palette.danger }]}
            />
          )}
        </View>
        {!!time && (
          <Text size="note" tone="sub">
            {time}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sender: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 36, height: 36, borderRadius: 11 },
  words: { flex: 1, gap: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
