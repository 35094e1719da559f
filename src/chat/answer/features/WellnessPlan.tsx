import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { addCustomTasks } from '@/cultivation/customTasks';
import { tpl } from '@/i18n/tpl';

import { FeaturePanel } from './cardParts';
import type { PersonaHealth } from './featureRecords';
import { taskOfRow, wellnessRowsOf } from './wellnessRows';

/** What is good for the user's temperament, and its way into the calendar. */
export function WellnessPlan({ health, accent }: { health: PersonaHealth; accent: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const rows = wellnessRowsOf(health);

  const addToCalendar = async () => {
    const tasks = rows.map(taskOfRow);
    if (!tasks.length) return;
    try {
      const { added } = await addCustomTasks({ tasks, sourceExcerpt: '五行气质养生方案' });
      if (!added) return showAlert(t('已在计划中'), t('该养生方案的任务已在养生日历计划中'));
      showAlert(
        t('已加入养生日历'),
        tpl(t, '{added} 项养生任务已加入日历计划，可在养生页每日打卡', { added }),
        [
          { text: t('知道了'), style: 'cancel' },
          { text: t('去养生日历'), onPress: () => router.push('/cultivation') },
        ],
      );
    } catch (error) {
      showAlert(t('添加失败'), t(reasonOf(error, '请稍后重试')));
    }
  };

  return (
    <FeaturePanel title="养生方案" icon="leaf-outline" accent={accent}>
      {rows.map(({ label, icon, text }) => (
        <View key={label} style={styles.row}>
          <View style={[styles.tile, { backgroundColor: `${accent}22` }]}>
            <Icon name={icon} size={16} color={accent} />
          </View>
          <View style={styles.words}>
            <Text size="body" weight="600">
              {t(label)}
            </Text>
            <Text size="body" tone="sub">
              {text}
            </Text>
          </View>
        </View>
      ))}
      <Button icon="calendar-outline" label={t('添加到养生日历')} onPress={addToCalendar} />
    </FeaturePanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  tile: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
