import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { DoneMark } from '../look/DoneMark';
import { PillButton } from '../look/PillButton';
import { PointsCard, PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { TaskMark } from '../look/TaskMark';
import type { FubaoTask, FubaoTaskBoard } from '../pointsApi';

type TodayCardProps = {
  board: FubaoTaskBoard;
  isCheckingIn: boolean;
  onAct: (task: FubaoTask) => void;
};

/** What can be done every day. */
export function TodayCard({ board, isCheckingIn, onAct }: TodayCardProps) {
  const { palette, t } = useSettings();
  const { daily, todayEarned, dailyMax } = board;
  const percent = dailyMax > 0 ? Math.min(100, Math.round((100 * todayEarned) / dailyMax)) : 0;
  return (
    <PointsCard>
      <PointsHead
        title={t('今日福气任务')}
        aside={
          <Text size="detail" tone="sub">
            <Text weight="700" color={POINTS_COLORS.goldInk}>
              +{todayEarned}
            </Text>
            /{dailyMax}
          </Text>
        }
      />
      <View>
        {daily.map((task, index) => (
          <View
            key={task.key}
            style={[styles.row, index > 0 && [styles.line, { borderColor: palette.border }]]}
          >
            <TaskMark isDone={task.completed} />
            <View style={styles.words}>
              <Text weight="600">{task.title}</Text>
              <Text size="note" color={POINTS_COLORS.goldInk}>
                {task.rewardText}
              </Text>
            </View>
            <TaskEnd task={task} isBusy={isCheckingIn && task.key === 'sign_in'} onAct={onAct} />
          </View>
        ))}
      </View>
      <View style={styles.total}>
        <Text size="detail" tone="sub">
          {t('总进度')}
        </Text>
        <View style={styles.words}>
          <FillBar percent={percent} least={2} height={8} label={t('总进度')} />
        </View>
        <Text size="detail" weight="600" tone="primaryDeep">
          {percent}%
        </Text>
      </View>
    </PointsCard>
  );
}

type TaskEndProps = { task: FubaoTask; isBusy: boolean; onAct: (task: FubaoTask) => void };

function TaskEnd({ task, isBusy, onAct }: TaskEndProps) {
  const { t } = useSettings();
  const { key, title, completed, done, max, actionText } = task;
  if (completed) {
    return key === 'sign_in' ? (
      <DoneMark label={t('已签到')} />
    ) : (
      <Text size="detail" weight="600" color={POINTS_COLORS.doneInk}>
        {`${done}/${max} ${t('次')} ✓`}
      </Text>
    );
  }
  const label = done > 0 ? `${done}/${max} ${t(actionText)}` : t(actionText);
  return (
    <PillButton
      isQuiet
      label={label}
      description={`${title} ${label}`}
      busy={isBusy}
      onPress={() => onAct(task)}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
