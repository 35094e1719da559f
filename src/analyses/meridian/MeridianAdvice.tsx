/*
 * Draws the two advisory cards of the meridian screen: one turns the overall reading into three
 * bullet lines, the other lists the key acupoints. Both take their data as props, already loaded
 * by MeridianScreen, and read only colours and the translator from the settings.
 */
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { labelled } from '@/i18n/joined';

import type { MeridianArchive } from './meridianRecords';
import { MERIDIAN_STATUS_WORDS } from './meridianStatus';

export function MeridianReadingCard({ reading }: { reading: MeridianArchive['meridianReading'] }) {
  const { palette, t } = useSettings();
  // The summary is shown just as delivered, while advice and relation pass through t and get a
  // label in front.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="reader-outline" title={t('经络解读')} />
      <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
        <Text size="body">{`· ${reading.summary}`}</Text>
        <Text size="body">{`· ${labelled(t, t('建议'), t(reading.advice))}`}</Text>
        <Text size="body">{`· ${labelled(t, t('体质关联'), t(reading.relation))}`}</Text>
      </View>
    </ArchiveCard>
  );
}

export function AcupointsCard({ points }: { points: MeridianArchive['keyAcupoints'] }) {
  const { palette, t } = useSettings();
  // The name is the row's React key, so two points in the list must not share one. A status
  // missing from the word table gives an empty word instead of undefined, and the detail still
  // follows.
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="locate-outline" title={t('关键穴位')} />
      <View style={styles.rows}>
        {points.map(({ name, meridian, status, detail, advice }) => (
          <View key={name} style={styles.row}>
            <Icon name="locate" size={18} tone="primary" />
            <View style={styles.fill}>
              <Text weight="700">
                {t(name)}
                <Text size="note" tone="sub">
                  {`  · ${t(meridian)}`}
                </Text>
              </Text>
              <Text size="detail" tone="sub">
                {`${t(MERIDIAN_STATUS_WORDS[status] ?? '')} · ${t(detail)}`}
              </Text>
            </View>
            <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
              <Text size="note" weight="600" tone="primaryDeep">
                {t(advice)}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </ArchiveCard>
  );
}

/**
 * The text column takes the width left over by the icon and the badge. The badge stops growing at
 * 110, so long advice cannot squeeze the name away.
 */
const styles = StyleSheet.create({
  box: { gap: 6, padding: 14, borderRadius: 14 },
  rows: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  badge: { maxWidth: 110, paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12 },
});
