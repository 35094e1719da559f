import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { LongList } from '@/core/screen/lists/LongList';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { groupToSections } from './groupToSections';
import { IndexBar } from './IndexBar';
import type { RegionItem } from './regionsApi';

type RegionListProps = {
  items: readonly RegionItem[];
  head: ReactElement | false;
  leadsOn: (item: RegionItem) => boolean;
  onChoose: (item: RegionItem) => void;
};

type Entry = { letter: string } | { item: RegionItem; isLast: boolean };

/** Places under their letters, with a way to each letter at the edge. */
export function RegionList({ items, head, leadsOn, onChoose }: RegionListProps) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<Entry>>(null);
  const sections = groupToSections(items);
  const entries = sections.flatMap(({ title, data }): Entry[] => [
    { letter: title },
    ...data.map((item, index) => ({ item, isLast: index === data.length - 1 })),
  ]);

  const goTo = (letter: string) => {
    const index = entries.findIndex((entry) => 'letter' in entry && entry.letter === letter);
    void list.current?.scrollToIndex({ index, animated: false });
  };

  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        data={entries}
        getItemType={(entry) => ('letter' in entry ? 'letter' : 'place')}
        keyExtractor={(entry) =>
          'letter' in entry ? entry.letter : `${entry.item.initial}/${entry.item.name}`
        }
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={head || null}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom + 32 }}
        renderItem={({ item: entry }) =>
          'letter' in entry ? (
            <Text role="heading" size="detail" weight="700" tone="primaryDeep" style={styles.letter}>
              {entry.letter}
            </Text>
          ) : (
            <Touch
              onPress={() => onChoose(entry.item)}
              style={[
                styles.row,
                { borderColor: palette.border },
                !entry.isLast && { borderBottomWidth: StyleSheet.hairlineWidth },
              ]}
            >
              <Text style={styles.name}>{entry.item.label ?? entry.item.name}</Text>
              {leadsOn(entry.item) && <Icon name="chevron-forward" size={16} tone="dim" />}
            </Touch>
          )
        }
      />
      {sections.length > 0 && (
        <IndexBar
          letters={sections.map(({ title }) => title)}
          onTop={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
          onLetter={goTo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  letter: { paddingTop: 18, paddingBottom: 4, marginEnd: 28 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 10,
    marginEnd: 28,
  },
  name: { flex: 1 },
});
