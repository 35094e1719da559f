/*
 * Draws the inside of a blend: its story, the reason for it, the oils as a pyramid of notes, the
 * carrier, the use and the cautions. BlendBody sorts the oils into tiers by their note, and
 * NoteTier draws one tier in the tint of the blend's element. Box is the plain tinted frame around
 * the texts, and the product sheet uses it too.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { useElementTint } from '@/core/theme/elementTints';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { AROMA_NOTE_HINTS, AROMA_NOTE_LABELS, dropsOf, NOTES } from './aromaNotes';
import type { AromaBlend, AromaBlendOil, AromaNote } from './aromaRecords';

/** What a blend is made of, why, and how it is used. */
export function BlendBody({ blend }: { blend: AromaBlend }) {
  const { t, palette } = useSettings();
  const { narrative, reason, oils, baseOil, totalDrops, method, cautions } = blend;
  // The tiers follow the order of NOTES, not that of the oils. A note without oils still gets its
  // tier, with label and hint, so the pyramid keeps its shape. A caution's own text is its key, so
  // the texts within one blend have to differ.
  return (
    <>
      <Text>{narrative}</Text>
      <Box color={palette.primaryLight}>
        <Text size="detail" tone="sub">
          {reason}
        </Text>
      </Box>
      <View style={styles.pyramid}>
        {NOTES.map((note) => (
          <NoteTier
            key={note}
            note={note}
            element={blend.element}
            oils={oils.filter((oil) => oil.note === note)}
          />
        ))}
      </View>
      <Text size="detail" tone="sub" style={styles.centred}>
        {tpl(t, '基底：{oil}，共 {n} 滴', { oil: t(baseOil), n: totalDrops })}
      </Text>
      <Box title={t('使用方法')} color={palette.primaryLight}>
        <Text size="detail">{method}</Text>
      </Box>
      {cautions.length > 0 && (
        <Box title={t('使用禁忌')} color={hexToRgba(PAINT.gold, 0.12)}>
          {cautions.map((caution) => (
            <Text key={caution} size="detail">{`· ${caution}`}</Text>
          ))}
        </Box>
      )}
    </>
  );
}

/** Large type takes the whole line. */
const LARGE = 1.2;
/**
 * Each tier is wider than the one above it, and centring them makes the pyramid. The keys have to
 * cover each AromaNote, as the width is looked up by note.
 */
const WIDTHS = { top: '62%', middle: '80%', base: '100%' } as const;

/**
 * element belongs to the blend and not to the single oils, so all the tiers share one tint.
 */
type NoteTierProps = { note: AromaNote; element: string; oils: readonly AromaBlendOil[] };

/** One level of the pyramid: what is smelled first stands on top. */
function NoteTier({ note, element, oils }: NoteTierProps) {
  const { t, fontScale } = useSettings();
  // The hook gives back a lookup function, which is then called with the element. The hook itself
  // has to run on each render, so it must not move behind a condition.
  const tint = useElementTint()(element);
  // At a font scale of 1.1 the top tier keeps its 62%. From exactly 1.2 on, each tier takes 100%,
  // and the pyramid gives way to room for the words.
  const width = fontScale < LARGE ? WIDTHS[note] : '100%';
  return (
    <View style={[styles.tier, { width, backgroundColor: tint.light }]}>
      <Text size="note" weight="700" color={tint.strong} style={styles.centred}>
        {t(AROMA_NOTE_LABELS[note])}
      </Text>
      <Text size="mark" tone="sub" style={styles.centred}>
        {t(AROMA_NOTE_HINTS[note])}
      </Text>
      {oils.map(({ id, name, role, effect, drops }) => (
        <View key={id} style={styles.oil}>
          <View style={styles.words}>
            <Text size="body" weight="600">
              {`${t(name)} · ${t(role)}`}
            </Text>
            <Text size="note" tone="sub">
              {t(effect)}
            </Text>
          </View>
          <TintedBadge element={element} isSolid>
            {dropsOf(t, drops)}
          </TintedBadge>
        </View>
      ))}
    </View>
  );
}

/**
 * The colour is the caller's choice and has no default: here the light primary for plain
 * information and a faint gold for warnings. Without a title the children stand alone.
 */
type BoxProps = { title?: string; color: string; children: React.ReactNode };

/** A few lines set apart from the rest. */
export const Box = ({ title, color, children }: BoxProps) => (
  <View style={[styles.box, { backgroundColor: color }]}>
    {title && (
      <Text size="detail" weight="700">
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  pyramid: { alignItems: 'center', gap: 6 },
  tier: { gap: 4, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 16 },
  oil: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 4 },
  words: { flex: 1 },
  box: { gap: 4, padding: 14, borderRadius: 14 },
});
