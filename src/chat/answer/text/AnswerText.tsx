import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { MarkdownText } from '@/core/screen/text/MarkdownText';

import { AnswerTable } from './AnswerTable';
import { isHeading, splitSegments, type AnswerSegment } from './segments';

type AnswerTextProps = { text: string; fontSize: number };

/** A text of the assistant with its tables. What stands is not drawn again when more follows. */
export function AnswerText({ text, fontSize }: AnswerTextProps) {
  const segments = splitSegments(text);
  if (!segments.length) return null;
  return (
    <View style={styles.text}>
      {segments.map((segment, index) => (
        <View key={index} style={index > 0 && isHeading(segment.text) && styles.heading}>
          <Segment {...segment} fontSize={fontSize} />
        </View>
      ))}
    </View>
  );
}

const Segment = memo(function Segment({ kind, text, fontSize }: AnswerSegment & { fontSize: number }) {
  if (kind === 'table') return <AnswerTable text={text} fontSize={fontSize} />;
  // Of a text without any line break the renderer believes that it has lost them.
  return <MarkdownText content={`${text}\n`} fontSize={fontSize} />;
});

const styles = StyleSheet.create({ text: { gap: 10 }, heading: { marginTop: 8 } });
