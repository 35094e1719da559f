import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

export const NoticePage = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>{children}</View>
);

export function NoticeGroup({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      {children}
    </View>
  );
}

export const NoticeHint = ({ children }: { children: string }) => (
  <Text size="detail" tone="sub" style={styles.hint}>
    {children}
  </Text>
);

type NoticeLineProps = {
  label: string;
  desc?: string;
  /** It has no effect as things are. */
  isDim?: boolean;
  isLast?: boolean;
  /** Opens what belongs to the words; the control at the end stays its own. */
  onPress?: () => void;
  children?: ReactNode;
};

export function NoticeLine({ label, desc, isDim, isLast, onPress, children }: NoticeLineProps) {
  const { palette } = useSettings();
  const words = (
    <>
      <View style={styles.words}>
        <Text weight="600" tone={isDim ? 'dim' : 'text'}>
          {label}
        </Text>
        {!!desc && (
          <Text size="note" tone={isDim ? 'dim' : 'sub'}>
            {desc}
          </Text>
        )}
      </View>
      {onPress && <Icon name="chevron-forward" size={15} tone="dim" />}
    </>
  );
  return (
    <View
      style={[
        styles.line,
        { borderColor: palette.border },
        !isLast && { borderBottomWidth: StyleSheet.hairlineWidth },
      ]}
    >
      {onPress ? (
        <Touch onPress={onPress} style={styles.way}>
          {words}
        </Touch>
      ) : (
        <View style={styles.way}>{words}</View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', padding: 16, gap: 14 },
  card: { borderRadius: 20, borderWidth: 1, paddingHorizontal: 16 },
  hint: { marginHorizontal: 4, marginTop: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 58 },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 58, paddingVertical: 10 },
  words: { flex: 1, gap: 2 },
});
