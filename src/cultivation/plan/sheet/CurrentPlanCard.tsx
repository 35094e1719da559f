import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import type { CultivationPlanRecord } from '../cultivationPlan';

import { PlanPanel } from './PlanPanel';

/** The plan that the calendar follows, and its end. */
export function CurrentPlanCard({
  record,
  onRemove,
}: {
  record: CultivationPlanRecord;
  onRemove: () => void;
}) {
  const { t } = useSettings();
  const { title, days = 0, startDate } = record;
  return (
    <PlanPanel>
      <View style={styles.row}>
        <Icon name="checkmark-circle" size={24} tone="success" />
        <View style={styles.words}>
          <Text weight="700" numberOfLines={1}>
            {title}
          </Text>
          <Text size="note" tone="sub">
            {`${t('已生效')} · ${tpl(t, '{days} 天', { days })} · ${t('起始')} ${startDate ?? '-'}`}
          </Text>
        </View>
        <TextLink size="detail" tone="danger" label={t('从日历移除')} onPress={onRemove} />
      </View>
    </PlanPanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, minWidth: 0 },
});
