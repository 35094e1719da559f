import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useAnnounced } from '@/core/screen/Announced';
import { REACH } from '@/core/theme/responsive';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Typewriter } from '@/store/kit/Typewriter';

import { useGuidance, type Guidance } from './guidance';

const SHOWN = 4;
/** Below this height the customer's picture needs the room. */
const LOW = 700;

/** What the mirror just said, the newest line typed into view. */
export function Subtitles({ guidance }: { guidance: Guidance }) {
  const { lines } = useGuidance(guidance);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLow = useWindowDimensions().height < LOW;
  const newest = lines.at(-1);
  useAnnounced(newest?.from === 'user' ? undefined : newest?.text);
  return (
    <ScrollView
      ref={scroller}
      onContentSizeChange={() => scroller.current?.scrollToEnd()}
      showsVerticalScrollIndicator={false}
      style={[styles.zone, isLow && styles.low]}
      contentContainerStyle={styles.lines}
    >
      {!newest && <ConsoleText tone="dim">魔镜在等你开口</ConsoleText>}
      {lines.slice(isLow ? -1 : -SHOWN).map((line) => {
        if (line.from === 'user') {
          return (
            <ConsoleText key={line.id} tone="purple" style={styles.customer}>
              {line.text}
            </ConsoleText>
          );
        }
        return line === newest ? (
          <Typewriter key={line.id} text={line.text} size="title" weight="600" />
        ) : (
          <ConsoleText key={line.id} size="body" tone="dim">
            {line.text}
          </ConsoleText>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  zone: { flexGrow: 0, minHeight: 96 * REACH, maxHeight: 152 * REACH, pointerEvents: 'none' },
  low: { minHeight: 0 },
  lines: { flexGrow: 1, justifyContent: 'flex-end', gap: 4 },
  customer: { alignSelf: 'flex-end', textAlign: 'right' },
});
