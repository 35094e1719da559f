import { useState } from 'react';
import { StyleSheet, Text as NativeText, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { prefersStillness } from '@/core/screen/motion/motion';
import { useEvery } from '@/core/screen/presence/useEvery';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';

import { LEGIBLE } from '../../look/night';
import { useVirozaCall } from '../virozaCall';
import type { VirozaLine } from '../virozaContext';

/** What was said last; what was said before steps back. */
export function MirrorLines() {
  const lines = useVirozaCall((session) => session.lines);
  const answer = lines.findLast(({ from }) => from === 'viroza');
  const latest = [lines.at(-1), answer];
  useAnnounced(answer?.text);
  return (
    <View style={styles.lines}>
      {[...lines].reverse().map((line) => (
        <SubtitleLine key={line.id} line={line} isLatest={latest.includes(line)} />
      ))}
    </View>
  );
}

function SubtitleLine({ line: { from, text }, isLatest }: { line: VirozaLine; isLatest: boolean }) {
  const { t } = useSettings();
  if (from === 'user')
    return (
      <Text size="body" style={[styles.user, !isLatest && styles.past]}>
        {t('你：')}
        {text}
      </Text>
    );
  return (
    <Text
      size={!isLatest ? 'detail' : text.length > LONG ? 'reading' : 'heading'}
      weight={isLatest ? '700' : undefined}
      style={[styles.mirror, !isLatest && styles.past]}
    >
      {isLatest ? <TypewriterText text={text} /> : text}
    </Text>
  );
}

/** What is longer is set smaller, and still seen whole. */
const LONG = 84;

/** Comes as fast as it is spoken. What is still to come has its room already. */
function TypewriterText({ text }: { text: string }) {
  const [shown, setShown] = useState(() => (prefersStillness() ? text.length : 0));
  const isWhole = shown >= text.length;
  const letterMs = Math.max(16, Math.min(45, 1800 / text.length));
  useEvery(letterMs, () => setShown((before) => before + 1), !isWhole);
  return (
    <>
      {text.slice(0, shown)}
      {!isWhole && <NativeText style={styles.unseen}>{text.slice(shown)}</NativeText>}
    </>
  );
}

const styles = StyleSheet.create({
  // From the last one up; what finds no room whole goes into a second column, which is not seen.
  lines: {
    maxHeight: 210,
    flexDirection: 'column-reverse',
    flexWrap: 'wrap',
    rowGap: 8,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  user: { width: '100%', textAlign: 'right', color: PAINT.bluebell },
  mirror: { width: '100%', textAlign: 'center', ...LEGIBLE },
  past: { opacity: 0.42 },
  // A browser takes over the shadow of the line unless this one has a radius.
  unseen: { color: 'transparent', textShadowColor: 'transparent', textShadowRadius: 1 },
});
