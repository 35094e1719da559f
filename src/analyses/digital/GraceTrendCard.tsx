import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { temperamentShares } from './barShares';
import { Columns } from './Columns';
import type { DigitalHumanArchive } from './digitalRecords';

type Months = DigitalHumanArchive['graceTrend'];

/** What has become of the temperament from month to month, as far as there are two to compare. */
function changeIn(months: Months, t: (text: string) => string): string {
  const [first, last] = [months.at(0), months.at(-1)];
  if (!first || !last || months.length < 2) return '';
  const told = { from: first.value, to: last.value };
  return last.value > first.value
    ? tpl(t, '（近半年气质评分 {from} → {to}，持续提升）', told)
    : tpl(t, '（近半年气质评分 {from} → {to}）', told);
}

export function GraceTrendCard({ months }: { months: Months }) {
  const { palette, t } = useSettings();
  const shares = temperamentShares(months.map(({ value }) => value));
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="color-filter-outline" title={t('气质变化（阴阳二十五行人）')} />
      <View style={styles.content}>
        <Columns
          columns={months.map(({ month, value }, index) => ({
            label: t(month),
            value,
            bars: [{ share: shares[index], color: palette.primary }],
          }))}
        />
        <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
          <Text size="detail">
            {labelled(t, t('当前气质'), t(months.at(-1)?.type ?? '')) + changeIn(months, t)}
          </Text>
        </View>
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({ content: { gap: 14 }, box: { padding: 12, borderRadius: 14 } });
