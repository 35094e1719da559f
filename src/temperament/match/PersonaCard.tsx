/*
 * Draws one person of a match as a card: figure, name with a coloured element dot, type line, and
 * birth chart characters when present. What it shows comes from the snapshot, apart from the name
 * and the tone, which sets the border and type colour.
 */
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';
import { tpl } from '@/i18n/tpl';

import type { MatchSnapshot } from './matchApi';

/**
 * Keyed by the untranslated element character, so look a colour up before passing the element
 * through t.
 */
export const MATCH_ELEMENT_DOT_COLORS: Record<string, string | undefined> = {
  木: PAINT.grass,
  火: PAINT.coral,
  土: PAINT.honey,
  金: PAINT.pearl,
  水: PAINT.blue,
};
/**
 * Dot colour for an element that the table doesn't hold.
 */
const OTHER = PAINT.gilt;

const TONES = { gold: PAINT.gilt, blue: PAINT.periwinkle };

/**
 * The tone type is derived from the keys of TONES, so a tone added there is accepted here at once.
 */
type PersonaCardProps = { name: string; snapshot: MatchSnapshot; tone: keyof typeof TONES };

/** One of the two who meet. */
export function PersonaCard({ name, snapshot, tone }: PersonaCardProps) {
  const { t, palette } = useSettings();
  // yinyang and bazi are optional. Without yinyang the joined line is just the element part, as in
  // 木型 with no trailing separator; without bazi its line is left out.
  const { element, code, title, yinyang, bazi } = snapshot;
  const color = TONES[tone];
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: hexToRgba(color, 0.5) }]}>
      <DigitalHumanAvatar names={[code, title]} style={styles.figure} />
      <View style={styles.name}>
        <View
          style={[styles.dot, { backgroundColor: entryIn(MATCH_ELEMENT_DOT_COLORS, element) ?? OTHER }]}
        />
        <Text weight="700" numberOfLines={1} style={styles.shrink}>
          {name}
        </Text>
      </View>
      <Text size="detail" weight="600" numberOfLines={1} color={color}>
        {`${t(code)} · ${t(title)}`}
      </Text>
      <Text size="detail" tone="sub">
        {[tpl(t, '{el}型', { el: t(element) }), yinyang && t(yinyang)].filter(Boolean).join(' · ')}
      </Text>
      {!!bazi && (
        <Text size="note" tone="sub" style={styles.centred}>
          {bazi}
        </Text>
      )}
    </View>
  );
}

/**
 * minWidth 0 and flexShrink let a long name be cut to one line instead of widening the card.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4, padding: 12, borderRadius: 20, borderWidth: 1 },
  figure: { width: '100%', height: 132 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  centred: { textAlign: 'center' },
  shrink: { flexShrink: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
