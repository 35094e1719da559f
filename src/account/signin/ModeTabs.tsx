import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';

import type { AccountForm } from './accountForm';

type Mode = AccountForm['mode'];
type ModeTabsProps = { labels: Record<Mode, string>; mode: Mode; onChange: (mode: Mode) => void };

export function ModeTabs({ labels, mode, onChange }: ModeTabsProps) {
  return (
    <View role="tablist" style={styles.tabs}>
      {(['phone', 'email'] as const).map((key) => {
        const isCurrent = key === mode;
        return (
          <Touch
            key={key}
            role="tab"
            aria-selected={isCurrent}
            onPress={() => onChange(key)}
            style={styles.tab}
          >
            <Text
              size="heading"
              weight={isCurrent ? '600' : '400'}
              tone={isCurrent ? 'text' : 'sub'}
              style={styles.label}
            >
              {labels[key]}
            </Text>
            <View style={[styles.mark, isCurrent && { backgroundColor: GOLD_LINE }]} />
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: 28 },
  tab: { flexShrink: 1, minHeight: 44, justifyContent: 'center', alignItems: 'center', gap: 6 },
  label: { textAlign: 'center' },
  mark: { width: 28, height: 2, borderRadius: 1 },
});
