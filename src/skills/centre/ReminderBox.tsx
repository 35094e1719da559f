import { StyleSheet, View } from 'react-native';

import { beOnTime } from '@/core/notices/ringOnTime';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import type { Skill } from '../skillRecords';
import { courseLeft, parseSkillSchedule, scheduleLabel } from '../skillTimes';
import type { Reminders } from './useSkillReminders';

type ReminderBoxProps = {
  reminders: Reminders;
  skills: readonly Skill[];
  onAllow: () => Promise<void>;
  onHearMedicines: () => Promise<void>;
};

/** When each skill reminds of itself, and whether the device lets it. */
export function ReminderBox({ reminders, skills, onAllow, onHearMedicines }: ReminderBoxProps) {
  const { t, palette } = useSettings();
  const { isAllowed, count, isOnTime, isMedicineSilent } = reminders;
  const timesOf = (skill: Skill) =>
    courseLeft(skill)?.length === 0
      ? ''
      : inReadersClock(parseSkillSchedule(skill).map(scheduleLabel).join(' / '));
  return (
    <View style={[styles.box, { backgroundColor: palette.primaryLight }]}>
      <View style={styles.line}>
        <Icon name={isAllowed ? 'notifications' : 'notifications-outline'} tone="primaryDeep" />
        <Text weight="700" style={styles.words}>
          {isAllowed ? tpl(t, '已开启 {n} 个定时提醒', { n: count }) : t('提醒权限未开启，技能不会送达')}
        </Text>
      </View>
      <View>
        {skills.map((skill) => (
          <Text key={skill.id} size="detail" tone="sub">
            {`${skill.name} ${timesOf(skill) || t('仅即时执行')}`}
          </Text>
        ))}
      </View>
      {isMedicineSilent && (
        <>
          <Text size="detail">{t('用药提醒在「消息管理」里关着，到时间不会响。')}</Text>
          <Button kind="quiet" label={t('打开用药提醒')} onPress={onHearMedicines} />
        </>
      )}
      {isAllowed && count > 0 && !isOnTime && (
        <>
          <Text size="detail">{t('系统没有允许准时响铃，提醒可能会晚到。')}</Text>
          <Button kind="quiet" label={t('允许准时响铃')} onPress={beOnTime} />
        </>
      )}
      {!isAllowed && <Button kind="quiet" label={t('开启提醒')} onPress={onAllow} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: 16, borderRadius: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
});
