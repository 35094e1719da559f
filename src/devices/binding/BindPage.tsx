import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

type BindPageProps = {
  /** What there is to do, below everything else. */
  foot?: ReactNode;
  children: ReactNode;
};

/** One step of a binding. */
export const BindPage = ({ foot, children }: BindPageProps) => (
  <View style={styles.page}>
    <View style={styles.content}>{children}</View>
    {foot && <View style={styles.foot}>{foot}</View>}
  </View>
);

/** How the device is made ready, or what linking it means. */
export function BindNote({ children }: { children: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.note, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Icon name="information-circle-outline" size={18} tone="primaryDeep" />
      <Text size="body" tone="sub" style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

/** Why it came to nothing; `text` is a source text, or the service's own. */
export function BindFailure({ text }: { text: string | null | undefined }) {
  const { palette, t } = useSettings();
  if (!text) return null;
  return (
    <View
      style={[styles.note, { backgroundColor: hexToRgba(palette.danger, 0.08), borderColor: 'transparent' }]}
    >
      <Icon name="alert-circle-outline" size={18} tone="danger" />
      <Announced size="body" tone="danger" style={styles.words}>
        {t(text)}
      </Announced>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 24,
    gap: 24,
  },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, paddingTop: 12 },
  foot: { gap: 12 },
  note: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: 10,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
  },
  words: { flex: 1 },
});
