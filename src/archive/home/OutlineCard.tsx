import { StyleSheet, View } from 'react-native';

import { parseDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { ArchiveOutline } from '@/core/profiles/lifeRecords';
import { Text } from '@/core/screen/Text';
import { dayInWords } from '@/i18n/dayInWords';
import { tpl } from '@/i18n/tpl';

import { ArchiveCard, ArchiveSectionTitle } from '../look/ArchiveCard';

/** What a relative shows without its contents. */
export function OutlineCard({ outline }: { outline: ArchiveOutline }) {
  const { t } = useSettings();
  return (
    <View style={styles.place}>
      <ArchiveCard>
        <ArchiveSectionTitle icon="eye-outline" title={t('基础可见')} />
        {outline.map(({ name, since }) => (
          <View key={name} style={styles.row}>
            <Text size="body" weight="600">
              {t(name)}
            </Text>
            <Text size="note" tone="sub">
              {tpl(t, '有记录，从{day}开始', { day: dayInWords(t, parseDate(since)) })}
            </Text>
          </View>
        ))}
      </ArchiveCard>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16, paddingBottom: 14 },
  row: { gap: 2, paddingVertical: 6 },
});
