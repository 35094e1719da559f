import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { IconButton } from './IconButton';
import { Text } from './Text';

type PageHeaderProps = {
  /** A text, or one with an icon before it. */
  title: ReactNode;
  right?: ReactNode;
  /** Where the way back leads within the screen. */
  onBack?: () => void;
};

/** The way back, the title, and at most one thing more. */
export function PageHeader({ title, right, onBack }: PageHeaderProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <HeaderRow
      before={<IconButton icon="chevron-back" label={t('返回')} onPress={onBack ?? (() => router.back())} />}
      title={title}
      after={right}
    />
  );
}

type HeaderRowProps = { before: ReactNode; title: ReactNode; after?: ReactNode };

/** A title in the middle of the screen, whatever stands beside it. */
export function HeaderRow({ before, title, after }: HeaderRowProps) {
  const end = useRef<ViewInstance>(null);
  const [endWidth, setEndWidth] = useState(0);
  // Before the first picture: the title never jumps.
  useLayoutEffect(() => setEndWidth(end.current?.getBoundingClientRect?.().width ?? 0), []);
  return (
    <View style={styles.row}>
      <View style={[styles.start, { width: endWidth }]}>{before}</View>
      <Text role="heading" size={17} weight="700" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <View
        ref={end}
        onLayout={({ nativeEvent }) => setEndWidth(nativeEvent.layout.width)}
        style={styles.end}
      >
        {after}
      </View>
    </View>
  );
}

const BUTTON = 34;

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  // As wide as the other end, as long as that leaves the title room enough.
  start: { minWidth: BUTTON, minHeight: BUTTON, flexShrink: 1, alignItems: 'flex-start' },
  title: { flex: 1, minWidth: '40%', textAlign: 'center' },
  end: { minWidth: BUTTON, flexShrink: 0, alignItems: 'flex-end' },
});
