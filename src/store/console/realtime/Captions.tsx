import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { FAR } from '../overlays/farType';
import type { CaptionLine } from './conversationView';

const SHOWN = 3;

/** The last lines of the conversation; what was said before steps back. */
export function Captions({ lines }: { lines: readonly CaptionLine[] }) {
  const shown = lines.slice(-SHOWN);
  return (
    <View style={styles.lines}>
      {shown.map((line) => {
        const isUser = line.role === 'user';
        const isLatest = line === shown.at(-1);
        return (
          <ConsoleText
            key={line.id}
            size={(isLatest && !isUser ? TYPE.title : TYPE.heading) * FAR}
            weight={isLatest ? '600' : undefined}
            tone={isUser ? 'purple' : isLatest ? 'text' : 'dim'}
            numberOfLines={4}
            style={styles.line}
          >
            {line.text}
          </ConsoleText>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: {
    minHeight: 104 * REACH,
    justifyContent: 'flex-end',
    gap: 8 * REACH,
    paddingHorizontal: 24 * REACH,
    pointerEvents: 'none',
  },
  line: { textAlign: 'center' },
});
