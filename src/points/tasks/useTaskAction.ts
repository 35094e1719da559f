import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { screenNamed, type Screens } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrites } from '@/core/requests/useWrites';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { useFloatingReward } from '../look/FloatingReward';
import { checkIn, completeTask, POINTS, type FubaoCheckinResult, type FubaoTask } from '../pointsApi';

/** What a press on a task does: it leads to where the task is done, takes its reward, or says what is missing. */
export function useTaskAction({ onInvite }: { onInvite: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { floating, playFloatAnimation } = useFloatingReward();
  const { run, busyKeys } = useWrites({
    stale: [POINTS],
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });

  const earn = (key: string, ask: () => Promise<FubaoCheckinResult>, otherwise: string) =>
    run(key, async () => playFloatAnimation((await ask()).reward), otherwise);
  const complete = ({ key }: FubaoTask) => earn(key, () => completeTask(key), '操作失败');

  /** A route may name what its screen is given: "/vital-measure?metric=heartRate". */
  const open = (route: string) => {
    const [path, query] = route.split('?');
    router.push(screenNamed(path), Object.fromEntries(new URLSearchParams(query)) as Screens['/activity']);
  };

  const tellMissing = ({ period, done = 0, need = 0, conditions = [] }: FubaoTask) => {
    if (period) {
      showAlert(t('进行中'), tpl(t, '当前进度 {done}/{need}，继续加油！', { done, need }));
      return;
    }
    const missing = conditions.filter(({ met }) => !met).map(({ label }) => label);
    showAlert(t('条件未达成'), tpl(t, '还需完成：{list}', { list: listed(t, missing) }));
  };

  const act = async (task: FubaoTask) => {
    const { key, completed, claimable, route, auto, period } = task;
    if (completed) return;
    switch (key) {
      case 'sign_in':
        return earn(key, checkIn, '签到失败');
      case 'share':
        return router.push('/share-fubao');
      case 'invite':
        return onInvite();
      case 'practice':
        return router.push('/cultivation');
      case 'moment':
        return router.push('/zoderer-publish');
      case 'weekly_practice':
        return claimable ? complete(task) : router.push('/cultivation');
    }
    if (route) {
      // A second press would open the screen twice.
      if (auto || (await complete(task))) open(route);
      return;
    }
    const waits = key.startsWith('combo_') || !!period;
    return waits && !claimable ? tellMissing(task) : complete(task);
  };

  return { act: (task: FubaoTask) => void act(task), busyKeys, floating };
}
