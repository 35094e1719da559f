/*
 * Three sections of the page, each laying out one side of a loaded reading: the verse and its
 * sources, the bodily features, and the mind. Each takes the whole reading, pulls out the parts it
 * needs and spreads them over cards, with colours from useLook. Nothing is fetched or kept here;
 * the one way out is onInfo, which reports a pressed tag to the caller. Some texts pass through t
 * while others, such as the totem and the motto, are shown as they arrive.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { FullConstitution } from './constitutionApi';
import { useLook } from './ConstitutionLook';
import type { OpenInfo } from './InfoLayer';
import { ClassicQuote, FilledCard, PlainWords, Prose, TagChips, TintBox } from './PageParts';
import { FoldingCard, SectionCard } from './SectionCard';

/**
 * The full reading, not the partial one that the server call is typed with: the caller has to
 * narrow it first, since the sections read persona and constitution without a guard.
 */
type SectionProps = { reading: FullConstitution };

/**
 * A pressed tag goes to onInfo wrapped as { tag }, and whoever passed onInfo decides what opens.
 * The classic quote and the source sit in a FoldingCard, so they are not mounted until it is
 * opened.
 */
export function VerseSection({ reading, onInfo }: SectionProps & { onInfo: OpenInfo }) {
  const { t } = useSettings();
  const { accent } = useLook();
  const { persona, elementMeta } = reading;
  return (
    <>
      <FilledCard>
        <Text size="heading" weight="700" style={[styles.light, styles.verse]}>
          {t(persona.verse)}
        </Text>
        <Text size="detail" style={[styles.light, styles.right]}>{`—— ${t(persona.verseSource)}`}</Text>
        <View style={styles.divider} />
        <Text size="body" style={styles.light}>
          {persona.totem}
        </Text>
      </FilledCard>
      <SectionCard icon="person-outline" title={t('现代解读 · 你是哪种人')} accent={accent}>
        <Prose>{persona.persona}</Prose>
      </SectionCard>
      <FoldingCard
        icon="library-outline"
        title={t('典籍原文与雅称渊源')}
        accent={accent}
        openHint={t('点击原文')}
        closeHint={t('收起')}
      >
        <ClassicQuote elementMeta={elementMeta} />
        <Prose>{persona.source}</Prose>
      </FoldingCard>
      <SectionCard icon="pricetags-outline" title={t('社交标签云')} accent={accent}>
        <TagChips tags={persona.tags} onPress={(tag) => onInfo({ tag })} />
      </SectionCard>
    </>
  );
}

/**
 * The portrait rows come from the optional physique; without one the first card keeps its title
 * and has an empty body. Rows with an even index (0, 2, 4) get the quote background, which makes
 * the stripes. The label is the key of its row, so labels must differ within one physique.
 */
export function FeatureSection({ reading }: SectionProps) {
  const { t } = useSettings();
  // accent colours the card heads, while theme is needed only for the stripes.
  const { accent, theme } = useLook();
  const { constitution, elementMeta } = reading;
  return (
    <>
      <SectionCard
        icon="body-outline"
        title={`${t(constitution.element)}${t('形人 · 体质画像')}`}
        accent={accent}
      >
        <View>
          {elementMeta.physique?.rows.map(({ label, value }, index) => (
            <View key={label} style={[styles.row, index % 2 === 0 && { backgroundColor: theme.quoteBg }]}>
              <Text size="body" tone="sub" style={styles.label}>
                {label}
              </Text>
              <Text size="body" style={styles.grow}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      </SectionCard>
      <SectionCard icon="book-outline" title={t('典籍依据')} accent={accent}>
        <ClassicQuote elementMeta={elementMeta} />
        <PlainWords constitution={constitution} />
      </SectionCard>
      <SectionCard icon="medkit-outline" title={t('易感倾向与调养')} accent={accent}>
        <Prose>{tpl(t, '易感：{v}', { v: t(constitution.tendency) })}</Prose>
        <Prose>{tpl(t, '调养：{v}', { v: t(constitution.nourish) })}</Prose>
      </SectionCard>
    </>
  );
}

/**
 * The growth tips are numbered from their place in the list, index 0 showing as 1, so the order in
 * which they arrive is the order the reader sees. Each tip's text is its key, so two equal tips in
 * one list would clash. The stress type and the state word become part of the card titles, not of
 * the bodies.
 */
export function MindSection({ reading: { persona } }: SectionProps) {
  const { t } = useSettings();
  // accent has to be a six-digit hex colour, because SectionCard and TintBox append opacity digits
  // to it. fill is used unchanged, as the ground below the white step numbers.
  const { accent, fill } = useLook();
  return (
    <>
      <SectionCard
        icon="finger-print-outline"
        title={t('灵枢印记 · ') + t(persona.stateWord)}
        accent={accent}
      >
        <Prose>{persona.oneLiner}</Prose>
        <TintBox color={accent} text={persona.totem} />
      </SectionCard>
      <SectionCard icon="flash-outline" title={t('应激反应 · ') + persona.stress.type} accent={accent}>
        <Prose>{persona.stress.desc}</Prose>
      </SectionCard>
      <SectionCard icon="trending-up-outline" title={t('成长建议')} accent={accent}>
        {persona.growth.map((tip, index) => (
          <View key={tip} style={styles.step}>
            <View style={[styles.number, { backgroundColor: fill }]}>
              <Text size="detail" weight="700" style={styles.light}>
                {index + 1}
              </Text>
            </View>
            <Text tone="sub" style={styles.grow}>
              {tip}
            </Text>
          </View>
        ))}
      </SectionCard>
      <FilledCard>
        <Text size="heading" weight="700" style={styles.light}>
          {persona.motto}
        </Text>
        <Text size="detail" style={[styles.light, styles.right]}>
          {t('—— 命息箴言')}
        </Text>
      </FilledCard>
    </>
  );
}

/**
 * In the rows and steps, grow gives the text all the width that the fixed part leaves, so long
 * text wraps beside the 56-wide label or the 24-wide number instead of pushing it away. A radius
 * of 12 is half of 24 and makes the number's ground a circle.
 */
const styles = StyleSheet.create({
  grow: { flex: 1 },
  light: { color: WHITE },
  verse: { letterSpacing: 1 },
  right: { textAlign: 'right', opacity: 0.85 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: hexToRgba(WHITE, 0.4) },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 9, paddingHorizontal: 10, borderRadius: 8 },
  label: { width: 56 },
  step: { flexDirection: 'row', gap: 12 },
  number: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
