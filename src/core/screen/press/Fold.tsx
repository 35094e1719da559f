import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

import { Icon, type IconName } from '../Icon';
import { Unfolding } from '../motion/Unfolding';
import { Text } from '../Text';
import { Touch } from '../Touch';

type FoldProps = {
  icon: IconName;
  title: string;
  /** Stands beside the title. */
  aside?: ReactNode;
  /** Stands for the content while that is folded. */
  summary?: string;
  children: ReactNode;
};

/** A line that says what it holds, and the rest once somebody asks. */
export function Fold({ icon, title, aside, summary, children }: FoldProps) {
  const { palette } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={16} tone="primaryDeep" />
        </View>
        <View style={styles.words}>
          <Text weight="600">{title}</Text>
          {!isOpen && !!summary && (
            <Text size="note" tone="sub" numberOfLines={1}>
              {summary}
            </Text>
          )}
        </View>
        {aside}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </Touch>
      <Unfolding isOpen={isOpen}>
        <View style={styles.content}>{children}</View>
      </Unfolding>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  content: { gap: 12, paddingBottom: 14 },
});
