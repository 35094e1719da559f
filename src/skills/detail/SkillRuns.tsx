/*
 * Lists the runs of a skill in the order given, one row each with an icon, the moment, the raw
 * status and how long it took.
 */
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { momentInFull } from '@/i18n/dayInFigures';
import { withUnit } from '@/i18n/units';

import type { SkillRun } from '../skillRecords';
import { Heading } from './SkillPlan';

/**
 * Partial, so that a lookup is typed as one that may miss: a run whose status is neither of these
 * gets the clock icon instead.
 */
const ICONS: Partial<Record<string, IconName>> = {
  success: 'checkmark-circle',
  failed: 'close-circle-outline',
};

/**
 * A missing status becomes an empty string, which finds no icon and takes the secondary tone. A
 * latency of 0 is treated like a missing one, and the last part of the line is dropped.
 */
export function SkillRuns({ runs }: { runs: readonly SkillRun[] }) {
  const { t, resolvedLanguage } = useSettings();
  return (
    <Pane>
      <Heading>{t('运行记录')}</Heading>
      {runs.length === 0 && (
        <Text size="detail" tone="sub">
          {t('暂无运行记录')}
        </Text>
      )}
      {runs.map(({ id, status = '', created_at, latency_ms }) => (
        <View key={id} style={styles.row}>
          <Icon
            name={entryIn(ICONS, status) ?? 'time-outline'}
            tone={status === 'success' ? 'primary' : 'textSecondary'}
          />
          <Text size="body" style={styles.words}>
            {`${created_at ? momentInFull(created_at) : ''} · ${status}${latency_ms ? ` · ${withUnit(latency_ms, 'ms', resolvedLanguage)}` : ''}`}
          </Text>
        </View>
      ))}
    </Pane>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
});
