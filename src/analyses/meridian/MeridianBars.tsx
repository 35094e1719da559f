/*
 * Draws the energies of the meridians: one card for the meridian of the present double-hour, one
 * with a bar for each meridian in the list. Element and status arrive as raw values and are looked
 * up in tables, here or in meridianStatus, for a colour or a word. The raw words are the keys, so
 * they must not be translated before the lookup. The cards share the styles below but no state.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { inkOf } from '@/core/theme/skins';
import { GOLD_LINE, T } from '@/core/theme/tokens';
import { bracketed, labelled } from '@/i18n/joined';

import { ShareMeter } from '../ShareMeter';
import type { MeridianArchive } from './meridianRecords';
import { MERIDIAN_STATUS_COLORS, MERIDIAN_STATUS_WORDS } from './meridianStatus';

/** Softer than the elements' own colours: twelve of them stand below each other. */
const MERIDIAN_ELEMENT_COLORS = new Map([
  ['金', PAINT.pewter],
  ['木', PAINT.fern],
  ['水', PAINT.blue],
  ['火', PAINT.rosewood],
  ['土', PAINT.champagne],
]);

/** Every row has it as a source. */
const FLOW = '时辰流注';

export function CurrentMeridianCard({ current }: Pick<MeridianArchive, 'current'>) {
  const { palette, isDark, t } = useSettings();
  const { time, name, organ, element, value, status, advice } = current;
  // For value 72 and status high the parts are 能量 72 and 偏盛, before translation.
  const energy = bracketed(t, `${t('能量')} ${value}`, t(MERIDIAN_STATUS_WORDS[status] ?? ''));
  // The seal shows the double-hour without its clock times, so the time is cut at the full-width
  // bracket: 申时（15:00-17:00） gives 申时. Without that bracket the whole text is used.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="time-outline" title={t('子午流注 · 当前经络')} />
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
            <SealWord
              word={time.split('（')[0]}
              size={16}
              room={54}
              color={inkOf(palette.primaryDeep, isDark)}
            />
          </View>
          <View style={styles.fill}>
            <Text size="heading" weight="700">
              {t(name)}
            </Text>
            <Text size="detail" tone="sub">
              {`${labelled(t, t('当令脏腑'), t(organ))} · ${t('五行属')}${t(element)} · ${energy}`}
            </Text>
          </View>
        </View>
        <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
          <Text size="body">{`· ${labelled(t, t('养生建议'), t(advice))}`}</Text>
        </View>
      </View>
    </ArchiveCard>
  );
}

export function MeridianBarsCard({ meridians }: Pick<MeridianArchive, 'meridians'>) {
  const { palette, t } = useSettings();
  // One long name decides for all rows. Four characters keep the narrow column; a fifth in a
  // single translated name gives every row the wide one, because widths chosen row by row would
  // let the bars start at different places.
  const isWordy = meridians.some(({ name }) => t(name).length > 4);
  // The lower line appears only for a row with vital links, which also makes reading vitalLinks[0]
  // valid. Sources 时辰流注 and 中医望诊 with one link give a single badge, 中医望诊, and the link's label;
  // with no links neither is shown. An element outside the table gets a gold dot.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="flash-outline" title={t('十二经络能量')} />
      <Text size="note" tone="sub" style={styles.note}>
        {t('时辰流注 × 望诊 × 戒指实测融合')}
      </Text>
      <View style={styles.content}>
        {meridians.map(({ name, element, value, status, sources, vitalLinks }) => (
          <View key={name}>
            <View style={styles.line}>
              <View
                style={[styles.dot, { backgroundColor: MERIDIAN_ELEMENT_COLORS.get(element) ?? T.gold }]}
              />
              <Text size="detail" style={isWordy ? styles.longName : styles.name}>
                {t(name)}
              </Text>
              <View style={styles.fill}>
                <ShareMeter value={value} color={palette[MERIDIAN_STATUS_COLORS[status]]} />
              </View>
              <Text size="detail" weight="700" style={styles.value}>
                {value}
              </Text>
            </View>
            {vitalLinks.length > 0 && (
              <View style={styles.links}>
                {sources
                  .filter((source) => source !== FLOW)
                  .map((source) => (
                    <View key={source} style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
                      <Text size="mark" tone="primaryDeep">
                        {t(source)}
                      </Text>
                    </View>
                  ))}
                <Text size="note" tone="sub" numberOfLines={1} style={styles.fill}>
                  {vitalLinks[0].label}
                </Text>
              </View>
            )}
          </View>
        ))}
      </View>
    </ArchiveCard>
  );
}

/**
 * Some numbers depend on each other. The seal's room of 54 is 64 less a padding of 4 and a border
 * of 1 on both sides. The links are indented by 19, the dot's 9 plus the gap of 10, so they begin
 * under the name.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  seal: {
    width: 64,
    height: 64,
    padding: 4,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { flex: 1 },
  box: { padding: 12, borderRadius: 14 },
  note: { marginTop: -8, marginBottom: 12 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  name: { minWidth: 56 },
  // All bars begin below each other.
  longName: { width: '46%' },
  value: { minWidth: 28, textAlign: 'right' },
  links: { flexDirection: 'row', alignItems: 'center', gap: 6, marginInlineStart: 19 },
  badge: { paddingVertical: 1, paddingHorizontal: 7, borderRadius: 8 },
});
