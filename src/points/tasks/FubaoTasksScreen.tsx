/*
 * Lists the tasks that earn points in groups, with today's total in the header. One board resource
 * feeds both the header and the groups. A press on any card hands its task to `act` from
 * `useTaskAction`, which also supplies the keys of busy tasks and an element to float above the
 * page. The invitation sheet is opened through the callback given to that hook, so this screen
 * keeps only whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { Further } from '@/core/screen/frame/Further';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { PointsPage } from '../look/PointsPage';
import { SolidIcon } from '../look/SolidIcon';
import { TASK_BOARD, type FubaoTask, type FubaoTaskBoard } from '../pointsApi';
import { ComboCard } from './ComboCard';
import { Countdown } from './Countdown';
import { InviteSheet } from './InviteSheet';
import { PointsTaskCard } from './PointsTaskCard';
import { useTaskAction } from './useTaskAction';

/**
 * Both the order of the device groups and the filter for them: a device task appears only if its
 * `category` equals one of these strings exactly. A new category has to be added here to be drawn.
 * The comparison uses the Chinese text, and translation happens only when the heading is shown.
 */
const DEVICE_TASK_CATEGORIES = zh(['生命体征', '心理健康', '代谢健康', '运动健康', '中医特色', '女性专属']);

/** All that earns points, and where it is done. */
export function FubaoTasksScreen() {
  const { t } = useSettings();
  const board = useResource(TASK_BOARD);
  const [isInviting, setIsInviting] = useState(false);
  // The cards do not know which task means an invitation; the hook decides that and calls
  // `onInvite`.
  const { act, busyKeys, floating } = useTaskAction({ onInvite: () => setIsInviting(true) });
  // The total is left out until the board has data, so no +0 stands there in the meantime. The
  // sheet and `floating` go into `above`, outside `Loaded`, and so do not depend on the board
  // having loaded.
  return (
    <PointsPage
      title={t('积福中心')}
      gap={24}
      right={
        board.data && (
          <Text size="detail" tone="sub">
            {t('今日')}{' '}
            <Text weight="700" color={POINTS_COLORS.goldInk}>
              +{board.data.todayEarned}
            </Text>
          </Text>
        )
      }
      above={
        <>
          <InviteSheet open={isInviting} onClose={() => setIsInviting(false)} />
          {floating}
        </>
      }
    >
      <Loaded resource={board}>{(data) => <Groups board={data} busyKeys={busyKeys} onAct={act} />}</Loaded>
    </PointsPage>
  );
}

type GroupsProps = {
  board: FubaoTaskBoard;
  busyKeys: ReadonlySet<string>;
  onAct: (task: FubaoTask) => void;
};

/**
 * Receives a board that has data, so the lists can be read without checks for a missing board.
 */
function Groups({ board, busyKeys, onAct }: GroupsProps) {
  const { t } = useSettings();
  const { daily, weekly, quick, devices, combos, period, levelBonus, levelName } = board;
  // Binds each card to its own task. Busy is looked up by key, so one running action does not make
  // the other cards busy, provided that keys are unique across the groups.
  const cards = (tasks: readonly FubaoTask[]) =>
    tasks.map((task) => (
      <PointsTaskCard key={task.key} task={task} isBusy={busyKeys.has(task.key)} onAct={() => onAct(task)} />
    ));
  // Counts completed tasks, not steps: a task at 2 of 3 adds nothing until its `completed` is set.
  const countDone = (tasks: readonly FubaoTask[]) => tasks.filter(({ completed }) => completed).length;
  // The daily and weekly headings stay even with no tasks, while the other groups disappear when
  // empty. The bonus is a fraction: 0.07 times 100 gives 7.000000000000001 in floating point, and
  // rounding makes it 7. The totals for devices come from the board, whereas those for quick tasks
  // and for each device category are counted from the rows.
  return (
    <>
      <View style={styles.group}>
        <PointsHead icon="thumbtack" title={t('每日任务')} aside={<Countdown />} />
        {cards(daily)}
      </View>
      <View style={styles.group}>
        <PointsHead title={t('每周任务')} />
        {cards(weekly)}
      </View>
      {quick.length > 0 && (
        <View style={styles.group}>
          <PointsHead
            title={t('快捷功能')}
            aside={tpl(t, '已完成 {done}/{total} 项', { done: countDone(quick), total: quick.length })}
          />
          {levelBonus > 0 && (
            <View style={styles.bonus}>
              <SolidIcon name="arrow-trend-up" size={12} color={POINTS_COLORS.goldInk} />
              <Text size="note" weight="600" color={POINTS_COLORS.goldInk}>
                {tpl(t, '{name}加成 +{pct}%', { name: t(levelName), pct: Math.round(100 * levelBonus) })}
              </Text>
            </View>
          )}
          {cards(quick)}
        </View>
      )}
      <Further>
        {devices.length > 0 && (
          <View style={styles.group}>
            <PointsHead title={t('可穿戴设备')} />
            <Text size="detail" tone="sub">
              {tpl(t, '今日设备数据 {done}/{total} 项完成', {
                done: board.deviceDoneCount,
                total: board.deviceTotal,
              })}
            </Text>
            {DEVICE_TASK_CATEGORIES.map((category) => {
              const tasks = devices.filter((task) => task.category === category);
              // A category without tasks would otherwise leave a heading with 0/0.
              if (!tasks.length) return null;
              return (
                <View key={category} style={styles.category}>
                  <View style={styles.categoryHead}>
                    <Text role="heading" aria-level={3} size="body" weight="600">
                      {t(category)}
                    </Text>
                    <Text size="note" tone="sub">
                      {countDone(tasks)}/{tasks.length}
                    </Text>
                  </View>
                  {cards(tasks)}
                </View>
              );
            })}
          </View>
        )}
        {combos.length > 0 && (
          <View style={styles.group}>
            <PointsHead title={t('组合奖励')} />
            {combos.map((task) => (
              <ComboCard
                key={task.key}
                task={task}
                isBusy={busyKeys.has(task.key)}
                onAct={() => onAct(task)}
              />
            ))}
          </View>
        )}
        {period.length > 0 && (
          <View style={styles.group}>
            <PointsHead title={t('周期任务')} />
            {cards(period)}
          </View>
        )}
        <Text size="note" tone="sub" style={styles.tip}>
          {t('小贴士：体验快捷功能与设备监测可获额外福气，组合完成触发隐藏连击')}
        </Text>
      </Further>
    </>
  );
}

/**
 * The ground of the bonus is the gold with the hexadecimal alpha 20 added, which needs a six-digit
 * hex colour.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  bonus: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: `${POINTS_COLORS.gold}20`,
  },
  category: { gap: 8, marginTop: 6 },
  categoryHead: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 4 },
  tip: { textAlign: 'center' },
});
