/*
 * Shows the family's shared plan and copies it into the calendar on request. A press hands the
 * plan to addFamilyPlanToCalendar; its result decides between an alert with the reason and one
 * that offers to open the calendar. After a success the button no longer adds but opens the
 * calendar.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import type { FamilyPlan } from '../familyApi';
import { addFamilyPlanToCalendar } from './familyPlanTasks';

/** What the family can do together, with a way into the calendar of practice. */
export function FamilyPlanCard({ plan }: { plan: FamilyPlan }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  // Lives only as long as the card is mounted and is not read from the calendar, so a fresh card
  // offers to add again.
  const [isAdded, setIsAdded] = useState(false);
  const openCalendar = () => router.push('/cultivation');

  // A refusal returns before isAdded is set, so the button stays and the user can try again. Tasks
  // that were already there count too: 3 added and 2 updated are told as 5.
  const add = async () => {
    const { ok, added, updated, error = '' } = await addFamilyPlanToCalendar(plan);
    if (!ok) return showAlert(t('提示'), t(error));
    setIsAdded(true);
    const words = '{n} 项家庭养护任务已同步到养生日历，可按日打卡';
    showAlert(t('已加入养生计划'), tpl(t, words, { n: added + updated }), [
      { text: t('继续查看'), style: 'cancel' },
      { text: t('前往养生日历'), onPress: openCalendar },
    ]);
  };

  const { name, participants, total, summary } = plan;
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="leaf-outline" title={t('家庭养生计划')} />
      <View style={page.section}>
        <Text size="body" weight="600">
          {`${t(name)} ｜ ${labelled(t, t('成员参与度'), tpl(t, '{n}人', { n: `${participants}/${total}` }))}`}
        </Text>
        <Text size="detail" tone="sub">
          {t(summary)}
        </Text>
        {isAdded ? (
          <Button kind="quiet" label={t('已加入·查看')} onPress={openCalendar} />
        ) : (
          <Button kind="quiet" label={t('加入养生计划')} onPress={add} />
        )}
      </View>
    </ArchiveCard>
  );
}
