import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';

import { IconButton } from './IconButton';
import { useScreenTitle } from './presence/useScreenTitle';
import { Text } from './Text';
import { wordsIn } from './text/wordsIn';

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
      after={right}
    >
      <HeaderTitle>{title}</HeaderTitle>
    </HeaderRow>
  );
}

/** Says where one is now. Two lines at most. In the largest type it grows no further, so that it has room beside what can be done. */
export function HeaderTitle({ children }: { children: ReactNode }) {
  const { fontScale } = useSettings();
  const title = useScreenTitle(wordsIn(children));
  return (
    <Text
      {...title}
      size={fontScale > 1.3 ? 'reading' : 'heading'}
      weight="700"
      numberOfLines={2}
      style={styles.title}
    >
      {children}
    </Text>
  );
}

/** Below the title: what the page is about. */
export const HeaderLine = ({ children }: { children: string }) => (
  <Text size="detail" tone="sub" style={styles.line}>
    {children}
  </Text>
);

type HeaderRowProps = { before: ReactNode; after?: ReactNode; children: ReactNode };

/** What it holds stands in the middle of the screen, however wide the ends are. */
export function HeaderRow({ before, after, children }: HeaderRowProps) {
  const [start, setStart] = useState(BUTTON);
  const [end, setEnd] = useState(BUTTON);
  const { contentW } = useResponsive();
  // A long word for what can be done breaks before the title has to; two buttons fit even on a page that was zoomed in.
  const widest = Math.max(0.34 * contentW, 2 * BUTTON + 10);
  return (
    <View style={styles.row}>
      <End onWidth={setStart}>{before}</End>
      <View style={[styles.balance, { width: Math.max(0, end - start) }]} />
      <View style={styles.middle}>{children}</View>
      <View style={[styles.balance, { width: Math.max(0, start - end) }]} />
      <End onWidth={setEnd} style={{ maxWidth: widest }}>
        {after}
      </End>
    </View>
  );
}

type EndProps = { onWidth: (width: number) => void; style?: ViewStyle; children?: ReactNode };

function End({ onWidth, style, children }: EndProps) {
  const end = useRef<ViewInstance>(null);
  // Before what has changed is seen, so that the title never jumps. The layout's own event comes a moment later.
  useLayoutEffect(() => {
    const width = end.current?.getBoundingClientRect?.().width;
    if (width) onWidth(width);
  });
  return (
    <View
      ref={end}
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      style={[styles.end, style]}
    >
      {children}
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
    paddingHorizontal: 14,
    // The title stands at the same height beside a button, beside a word, which is taller, and beside nothing.
    minHeight: 54,
    paddingVertical: 5,
  },
  end: { minWidth: BUTTON, minHeight: BUTTON, flexShrink: 0, justifyContent: 'center' },
  // Gives way before the title has to break; a title that lost a fraction of a point would break, too.
  balance: { flexShrink: 1e6 },
  middle: { flexGrow: 1, flexShrink: 1, minWidth: '34%', alignItems: 'center', paddingHorizontal: 6 },
  title: { textAlign: 'center' },
  line: { marginTop: -4, paddingHorizontal: 24, paddingBottom: 10, textAlign: 'center' },
});
