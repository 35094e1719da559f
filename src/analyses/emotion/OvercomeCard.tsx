/*
 * Lists pairs of emotions in which one settles the other, and picks out the pair that fits the
 * focus. Names are compared as the archive gives them and translated only for display. Without a
 * focus no row stands out, and the list is there for reference.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import type { EmotionArchive } from './emotionRecords';

/**
 * The focus is sought on the losing side, since it is the emotion to be settled: with 怒 in focus,
 * the row whose "lose" is 怒 is marked, and its "win" is the emotion that helps.
 */
type OvercomeCardProps = { pairs: EmotionArchive['overcomeCycle']; focus?: string };

/** Which emotion settles which; the one that helps today stands out. */
export function OvercomeCard({ pairs, focus }: OvercomeCardProps) {
  const { palette, t } = useSettings();
  // The losing name is also the key of its row, so an emotion may be overcome only once in the
  // list.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="sync-outline" title={t('情志相胜调节法 · 五行相克之用')} />
      <View style={styles.rows}>
        {pairs.map(({ win, lose, element }) => (
          <View key={lose} style={[styles.row, lose === focus && { backgroundColor: palette.primaryLight }]}>
            <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
              <Text weight="700" tone="primaryDeep">
                {t(win)}
              </Text>
            </View>
            <Icon name="arrow-forward" size={15} tone="dim" />
            <Text size="body">{`${t('胜')}${t(lose)}`}</Text>
            {lose === focus && (
              <View style={[styles.chip, { backgroundColor: fillOf(palette.primary) }]}>
                <Text size="mark" weight="700" style={styles.light}>
                  {t('当前适用')}
                </Text>
              </View>
            )}
            <Text size="detail" tone="sub" style={styles.end}>
              {element}
            </Text>
          </View>
        ))}
        <Text size="note" tone="sub">
          {t('《素问》之法：以情胜情，调其偏而归于平。用之有度，贵在自知。')}
        </Text>
      </View>
    </ArchiveCard>
  );
}

/**
 * The "end" style takes the rest of the row, which keeps the element at the far edge with or
 * without the chip.
 */
const styles = StyleSheet.create({
  rows: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 8, borderRadius: 14 },
  tag: {
    minWidth: 38,
    height: 38,
    paddingHorizontal: 8,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chip: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10 },
  light: { color: WHITE },
  end: { flex: 1, textAlign: 'right' },
});
