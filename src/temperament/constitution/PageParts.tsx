/*
 * Small pieces from which the sections of a constitution reading are built. They hold no state:
 * text arrives through props, and colours come either from useLook or from a colour that the
 * caller passes. ClassicQuote and PlainWords go one step further and pick their own text out of
 * the reading, then hand it to Quote and Prose, so the sections need not know where it is kept.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { quoted } from '@/i18n/joined';

import { CLASSIC_PLAIN_TEXTS } from './classicPlainTexts';
import type { FullConstitution } from './constitutionApi';
import { useLook } from './ConstitutionLook';

/** An old text, in its own marks. */
export function Quote({ children }: { children: string }) {
  const { t } = useSettings();
  const { theme } = useLook();
  return (
    <View style={[styles.box, { backgroundColor: theme.quoteBg }]}>
      <Text tone="sub">{quoted(t, children)}</Text>
    </View>
  );
}

type Reading = Pick<FullConstitution, 'constitution' | 'elementMeta'>;

/**
 * The physique is optional, so the fallback keeps a string going into t; the tinted box is drawn
 * either way.
 */
export function ClassicQuote({ elementMeta }: Pick<Reading, 'elementMeta'>) {
  const { t } = useSettings();
  return <Quote>{t(elementMeta.physique?.classic ?? '')}</Quote>;
}

/**
 * Looked up by the element's untranslated name, and translated only afterwards, so the table works
 * the same in every language.
 */
export function PlainWords({ constitution }: Pick<Reading, 'constitution'>) {
  const { t } = useSettings();
  return <Prose>{t(CLASSIC_PLAIN_TEXTS[constitution.element] ?? '')}</Prose>;
}

export const Prose = ({ children }: { children: ReactNode }) => <Text tone="sub">{children}</Text>;

export const SmallHead = ({ children }: { children: string }) => (
  <Text size="body" weight="700">
    {children}
  </Text>
);

/** White writing on a piece of the evening sky, with a thin edge in the element's light. */
export function FilledCard({ children }: { children: ReactNode }) {
  const { colors } = useLook();
  // The fill is the fixed PAINT.twilight from the styles, whatever the theme, so text inside has
  // to bring its own light colour.
  return <View style={[styles.filled, { borderColor: hexToRgba(colors.glow, 0.5) }]}>{children}</View>;
}

/** A tinted box that says what its text is about. */
export const TintBox = ({ title, color, text }: { title?: string; color: string; text: string }) => (
  <View style={[styles.box, { backgroundColor: `${color}1A` }]}>
    {!!title && (
      <Text size="detail" weight="700" color={color}>
        {title}
      </Text>
    )}
    <Text size="body">{text}</Text>
  </View>
);

type TagChipsProps = {
  tags: readonly string[];
  /**
   * Receives the tag's text as it stands in the list. That text is also the React key, so the tags
   * of one list must differ.
   */
  onPress: (tag: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Touch is the area to press and the smaller chip inside is what is seen. Rows stand 8 apart, and
 * the -4 margins above and below each Touch use that up (8 - 4 - 4 = 0), so the 44-high areas of
 * two rows meet without overlapping.
 */
export function TagChips({ tags, onPress, style }: TagChipsProps) {
  const { accent, wash } = useLook();
  return (
    <View style={[styles.chips, style]}>
      {tags.map((tag) => (
        <Touch key={tag} onPress={() => onPress(tag)} style={styles.reach}>
          <View style={[styles.chip, { backgroundColor: wash }]}>
            <Text size="detail" weight="600" style={{ color: accent }}>
              {tag}
            </Text>
          </View>
        </Touch>
      ))}
    </View>
  );
}

type ColorChipsProps = { texts: readonly string[]; color: string };

/**
 * The colour must be six hex digits, because two of opacity are appended: '#7954FF' becomes
 * '#7954FF1F', and 1F is 31 of 255, about 12 percent. An rgba() string would no longer be a
 * colour.
 */
export const ColorChips = ({ texts, color }: ColorChipsProps) => (
  <View style={styles.chips}>
    {texts.map((text) => (
      <View key={text} style={[styles.chip, { backgroundColor: `${color}1F` }]}>
        <Text size="detail" color={color}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 4, padding: 12, borderRadius: 14 },
  filled: { gap: 10, padding: 20, borderRadius: 20, borderWidth: 1, backgroundColor: PAINT.twilight },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  reach: { minHeight: 44, marginVertical: -4, justifyContent: 'center' },
  chip: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14 },
});
