/*
 * Draws a task as a card: a mark for its state, title and description, and the reward with its
 * action. Two task keys and the presence of a period add details such as a streak line, dots for
 * the week or a progress bar. The progress figures come from the task itself; the card counts
 * nothing and leaves actions to `TaskReward`.
 */
import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';

import { PointsCard } from '../look/PointsCard';
import { SolidIcon } from '../look/SolidIcon';
import { TaskMark } from '../look/TaskMark';
import type { FubaoTask } from '../pointsApi';
import { TaskReward } from './TaskReward';

type PointsTaskCardProps = { task: FubaoTask; isBusy: boolean; onAct: () => void };

/**
 * Numbers the dots from 1 so that they can be compared directly with a count of days done.
 */
const WEEK = [1, 2, 3, 4, 5, 6, 7];

/** A task with what it brings and the way to it. */
export function PointsTaskCard({ task, isBusy, onAct }: PointsTaskCardProps) {
  const { t } = useSettings();
  const words = useRoomForWords();
  // `sign_in` and `weekly_practice` below are compared literally, so these keys must match those
  // of the board. A task with another key simply goes without the extra part.
  const { key, title, desc, done, max, completed } = task;
  // Progress follows the title only when there is more than one step: 2 of 3 gives (2/3), a `max`
  // of 1 gives nothing. `!!` turns an absent or empty period into false, which React Native can
  // leave undrawn.
  return (
    <PointsCard style={styles.card}>
      <View style={styles.row}>
        <TaskMark isDone={completed} hasBegun={done > 0} />
        <View style={words}>
          <Text weight="600">
            {title}
            {max > 1 && ` (${done}/${max})`}
          </Text>
          <Text size="note" tone="sub">
            {desc}
          </Text>
          {key === 'sign_in' && done > 0 && (
            <View style={styles.streak}>
              <SolidIcon name="fire" size={12} color={PAINT.flame} />
              <Text size="note" tone="sub">
                {t('连续签到中')}
              </Text>
            </View>
          )}
        </View>
        <TaskReward task={task} isBusy={isBusy} onAct={onAct} />
      </View>
      {key === 'weekly_practice' && <WeekDots done={done} />}
      {!!task.period && <PeriodProgress task={task} />}
    </PointsCard>
  );
}

/**
 * The dots show how many days are done, not which ones: with 3 done, dots 1 to 3 are filled and 4
 * to 7 stay pale. A count above 7 fills them all.
 */
function WeekDots({ done }: { done: number }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.dots}>
      {WEEK.map((day) => (
        <View
          key={day}
          style={[styles.dot, { backgroundColor: day <= done ? palette.primary : palette.primaryLight }]}
        />
      ))}
      <Text size="note" tone="sub">
        {tpl(t, '{done}/7 天', { done })}
      </Text>
    </View>
  );
}

/**
 * With 3 of 12 done the bar gets 25 percent. A `need` that is missing or 0 is divided as 1, which
 * avoids NaN or Infinity, while the text shows 0. Any period other than `week` is labelled as this
 * month.
 */
function PeriodProgress({ task: { title, period, done = 0, need } }: { task: FubaoTask }) {
  const { t } = useSettings();
  return (
    <View style={styles.dots}>
      <View style={styles.words}>
        <FillBar percent={(100 * done) / (need || 1)} label={title} />
      </View>
      <Text size="note" tone="sub">
        {`${t(period === 'week' ? '本周' : '本月')} ${done}/${need ?? 0}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 10 },
  row: { ...WORDS_ROW, columnGap: 12, rowGap: 8 },
  words: { flex: 1 },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
