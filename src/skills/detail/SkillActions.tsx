import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';

import type { Skill } from '../skillRecords';
import { deleteSkill, skillIsStale, SKILLS, switchSkill } from '../skillsApi';
import { useSkillWrite } from '../useSkillWrite';
import { tryOnce } from './trialRun';

export function SkillActions({ skill, token }: { skill: Skill; token: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const isNew = useSafeSearchParams<'/skill-detail'>().draft === '1';

  const enable = useSkillWrite(async () => {
    await switchSkill(token, skill);
    showAlert(t('已启用'), t('这个技能以后遇到同类任务会自动复用'));
  }, '操作失败');

  const trial = useSkillWrite(async () => {
    await tryOnce(token, skill, t);
    await skillIsStale(skill.id);
    showAlert(t('执行完成'), t('思维链轨迹与技能记忆已沉淀，下次同类任务会更快更准'));
  }, '执行失败');
  const runOnce = () => {
    if (!skill.steps?.some(({ needConfirm }) => needConfirm)) return void trial.run();
    showAlert(
      t('需要你确认'),
      t('这个技能包含下单 / 支付 / 对外分享等高风险步骤，执行前需要你逐项确认。是否继续？'),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('继续'), onPress: () => void trial.run() },
      ],
    );
  };

  const erase = useSkillWrite(async () => {
    await deleteSkill(token, skill.id);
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
          label={t('试跑一次')}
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
