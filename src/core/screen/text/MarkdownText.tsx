import { createContext, use, useDeferredValue } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '../../theme/paints';
import { inkOf } from '../../theme/skins';
import { TYPE } from '@/core/theme/type';

import { LEFT_TO_RIGHT } from './leftToRight';
import { parseInline, parseMarkdown, type MarkdownBlock } from './markdownBlocks';
import { PlainText } from './PlainText';
import { readsFromLeft } from './readingOrder';

export { cleanHeading } from './markdownBlocks';

/** Lets a finger select words of the texts below. In a conversation a long press has another meaning; a browser always lets them. */
export const SelectableWords = createContext<true | undefined>(undefined);

type MarkdownTextProps = { content: string; baseStyle?: StyleProp<TextStyle>; fontSize?: number };

/** Shows an answer of the assistant: headings, lists, rules, paragraphs and bold spans. */
export function MarkdownText({ content, baseStyle, fontSize = TYPE.reading }: MarkdownTextProps) {
  // A streamed answer grows faster than it needs to be drawn.
  const blocks = parseMarkdown(useDeferredValue(content));
  return (
    <View style={styles.blocks}>
      {blocks.map((block, index) => (
        <View key={index} style={block.kind === 'heading' && index > 0 && styles.headingGap}>
          <Block block={block} baseStyle={baseStyle} fontSize={fontSize} />
        </View>
      ))}
    </View>
  );
}

type BlockProps = { block: MarkdownBlock; baseStyle: StyleProp<TextStyle>; fontSize: number };

function Block({ block, baseStyle, fontSize }: BlockProps) {
  const { palette, isDark } = useSettings();
  const selectable = use(SelectableWords);
  const accent = isDark ? palette.primaryDeep : palette.primary;
  const text = [{ color: palette.text }, lineOf(fontSize, 1.55), baseStyle];
  switch (block.kind) {
    case 'heading': {
      const size = fontSize + [2, 2, 1, 0][block.level - 1];
      const color = isDark ? palette.text : PAINT.nightIris;
      return (
        <PlainText
          role="heading"
          selectable={selectable}
          style={[baseStyle, lineOf(size, 1.45), styles.strong, { color }]}
        >
          {block.text}
        </PlainText>
      );
    }
    case 'rule':
      return <View style={[styles.rule, { backgroundColor: palette.text }]} />;
    case 'paragraph':
      return <Line text={block.text} style={text} />;
    case 'list':
      return (
        <View style={styles.list}>
          {block.items.map((item, index) => (
            <View key={index} style={[styles.item, readsFromLeft(item.text) && LEFT_TO_RIGHT]}>
              {block.ordered ? (
                <PlainText style={[lineOf(fontSize, 1.55), styles.number, { color: inkOf(accent, isDark) }]}>
                  {item.num}.
                </PlainText>
              ) : (
                <View style={[styles.dot, { backgroundColor: accent, marginTop: fontSize * 0.775 - 2.5 }]} />
              )}
              <Line text={item.text} style={[text, styles.itemText]} />
            </View>
          ))}
        </View>
      );
  }
}

const lineOf = (fontSize: number, height: number) => ({
  fontSize,
  lineHeight: Math.round(fontSize * height),
});

function Line({ text, style }: { text: string; style: StyleProp<TextStyle> }) {
  const { palette, isDark } = useSettings();
  const strong = [styles.strong, { color: isDark ? palette.text : PAINT.midnight }];
  return (
    <PlainText selectable={use(SelectableWords)} style={style}>
      {parseInline(text).map((piece, index) => (
        <Text key={index} style={piece.bold && strong}>
          {piece.text}
        </Text>
      ))}
    </PlainText>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  headingGap: { marginTop: 8 },
  strong: { fontWeight: '800' },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: 6, opacity: 0.2 },
  list: { gap: 6 },
  item: { flexDirection: 'row', gap: 8 },
  itemText: { flex: 1 },
  number: { minWidth: 20, fontWeight: '700' },
  dot: { width: 5, height: 5, marginHorizontal: 7.5, borderRadius: 2.5, opacity: 0.75 },
});
