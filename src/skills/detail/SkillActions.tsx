import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { withLimit } from '@/core/notices/whenItRings';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import { remindOfChange, requestSkillNotificationPermission } from '../skillReminders';
import type { Skill } from '../skillRecords';
import { deleteSkill, skillIsStale, SKILLS, switchSkill } from '../skillsApi';
import { courseDays, parseSkillSchedule, scheduleLabel } from '../skillTimes';
import { useSkillWrite } from '../useSkillWrite';
import { tryOnce } from './trialRun';

/** Sets its reminders at once. False where notices are off, also after asking. */
async function remindOf(skill: Skill): Promise<boolean> {
  const { permission } = await remindOfChange(skill.id, skill);
  if (permission || !parseSkillSchedule(skill).length) return permission;
  return (await requestSkillNotificationPermission()) && (await remindOfChange(skill.id, skill)).permission;
}

export function SkillActions({ skill, token }: { skill: Skill; token: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const isNew = useSafeSearchParams<'/skill-detail'>().draft === '1';

  const enable = useSkillWrite(async () => {
    await switchSkill(token, skill);
    const times = inReadersClock(parseSkillSchedule(skill).map(scheduleLabel).join(t('、')));
    const isReminding = await remindOf({
      ...skill,
      status: 'enabled',
      enabled_at: new Date().toISOString(),
    });
    if (!times) return showAlert(t('已启用'), t('它没有写明时间，所以不会提醒你'));
    const days = courseDays(skill);
    if (isReminding && days)
      return showAlert(
        t('已启用'),
        withLimit(tpl(t, '每天 {times} 会提醒你，共 {days} 天', { times, days })),
      );
    if (isReminding) return showAlert(t('已启用'), withLimit(tpl(t, '每天 {times} 会提醒你', { times })));
    tellToAllow(t('已启用，但通知没有打开'), t('请在系统设置里允许澄岚发送通知，技能提醒才能送达'));
  }, '操作失败');

  const trial = useSkillWrite(async () => {
    const isReady = await tryOnce(token, skill, t);
    await skillIsStale(skill.id);
    showAlert(
      t('预演完成'),
      isReady ? t('步骤过了一遍，没有真的下单、播放或发送任何东西。') : t('提醒权限未开启，技能不会送达'),
    );
  }, '执行失败');
  const runOnce = () => {
    if (!skill.steps?.some(({ needConfirm }) => needConfirm)) return void trial.run();
    showAlert(
      t('需要你确认'),
      t('这个技能包含下单 / 支付 / 对外分享等步骤。预演只过一遍，不会真的去做。是否继续？'),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('继续'), onPress: () => void trial.run() },
      ],
    );
  };

  const erase = useSkillWrite(async () => {
    await deleteSkill(token, skill.id);
    void remindOfChange(skill.id);
    void markStale(SKILLS);
    router.back();
  }, '删除失败');
  const remove = () =>
    showAlert(t('删除技能'), t('删除后技能、运行记录与技能记忆都会清除，确定删除？'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void erase.run() },
    ]);

  return (
    <View style={styles.row}>
      {skill.status !== 'enabled' && (
        <View style={styles.action}>
          <Button label={isNew ? t('确认启用') : t('启用')} busy={enable.isBusy} onPress={enable.run} />
        </View>
      )}
      <View style={styles.action}>
        <Button
          kind="quiet"
          label={t('预演一次')}
          busy={trial.isBusy}
          disabled={trial.isBusy}
          onPress={runOnce}
        />
      </View>
      <View style={styles.action}>
        <Button kind="danger" label={t('删除')} busy={erase.isBusy} onPress={remove} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  action: { flexGrow: 1 },
});
