/*
 * Builds the entries of the calendar's menu from the state of the shown day and hands them to
 * `DayMenu` for drawing. Most entries only pass the press on to the screen or open another route;
 * restoring the base tasks is the one piece of work done here.
 */
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useWrite } from '@/core/requests/useWrite';
import { tpl } from '@/i18n/tpl';

import { restoreBaseTasks } from '../cultivationApi';
import type { CultivationDay } from '../cultivationDay';

import { useClearable } from './clearing';
import { DayMenu, type DayMenuEntry } from './DayMenu';

type CultivationMenuProps = {
  visible: boolean;
  day: CultivationDay | undefined;
  onClose: () => void;
  onJump: () => void;
  onSchedule: () => void;
  onClear: () => void;
};

export function CultivationMenu({
  visible,
  day,
  onClose,
  onJump,
  onSchedule,
  onClear,
}: CultivationMenuProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  // The first two counts make up `added` below. With 2 custom tasks, a `planCount` of 1 and 4 plan
  // tasks on the day, it is 2 + max(1, 4) = 6.
  const { customCount, planCount, baseCount: base } = useClearable(day, { enabled: visible });
  // A plan counts by what it brings to this day, and is there on a day without any.
  const added = customCount + Math.max(planCount, day?.planTasks.length ?? 0);
  const restoring = useWrite(
    async () => {
      // The good news waits for both steps; if either throws, `onFailure` speaks instead.
      await restoreBaseTasks();
      await markStale(['cultivation']);
      showAlert(t('已恢复'), t('子午流注基础任务将在本次会话中重新生成并显示'));
    },
    { onFailure: () => showAlert(t('恢复失败'), t('请检查网络后重试')) },
  );

  // An entry whose condition fails is `false` and is filtered out before drawing.
  const entries: (DayMenuEntry | false)[] = [
    { icon: 'search', label: t('搜索日程'), onPress: () => router.push('/cultivation-search') },
    { icon: 'calendar-outline', label: t('日期跳转'), onPress: onJump },
    { icon: 'time-outline', label: t('时间安排'), onPress: onSchedule },
    !!day?.baseTasksHidden && {
      icon: 'refresh-outline',
      tone: 'success',
      label: restoring.isBusy ? t('正在恢复…') : t('恢复基础任务'),
      about: t('重新显示子午流注五个时辰基础任务'),
      // The menu closes on the press, so the busy label is seen only by someone who opens it again
      // meanwhile.
      onPress: () => void restoring.run(),
    },
    {
      icon: 'trash-outline',
      tone: 'danger',
      label: t('清除任务'),
      about:
        added > 0
          ? tpl(t, '清空 AI 添加的 {count} 项任务', { count: added })
          : base > 0
            ? tpl(t, '含系统基础任务，共 {count} 项', { count: base })
            : t('当前没有可清除的任务'),
      // The entry stays even with nothing to clear; it then explains itself in an alert and the
      // dialog never opens.
      onPress: () =>
        added + base > 0 ? onClear() : showAlert(t('当前没有可清除的任务'), t('灵境里已无可清除的任务')),
    },
    { icon: 'settings-outline', label: t('设置'), onPress: () => router.push('/cultivation-settings') },
  ];
  return <DayMenu visible={visible} entries={entries.filter((entry) => !!entry)} onClose={onClose} />;
}
