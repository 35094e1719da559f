/*
 * Shows a task made up of several conditions: a row with icon, words and reward, and below it a
 * chip for each condition. Whether the whole is completed and whether each condition is met are
 * read separately from the task; neither is worked out from the other here. Presses and the busy
 * state pass straight through to `TaskReward`, with labels that suit a combination.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';

import { PointsCard } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { SolidIcon } from '../look/SolidIcon';
import type { FubaoTask } from '../pointsApi';
import { TaskReward } from './TaskReward';

type ComboCardProps = { task: FubaoTask; isBusy: boolean; onAct: () => void };

/** Several deeds that bring something more together, each with its own mark. */
export function ComboCard({ task, isBusy, onAct }: ComboCardProps) {
  const { palette, t } = useSettings();
  // The default covers a task without `conditions`, which then shows an empty row of chips instead
  // of failing in `map`. It applies to undefined only, not to null.
  const { title, desc, icon, completed, conditions = [] } = task;
  // Completion comes before the task's own icon, and `||` lets an empty icon name fall back to the
  // layers as well. The 20 added to the colour of a met chip is a hexadecimal alpha, 32 of 255 or
  // about 13%, so `POINTS_COLORS.done` has to be a six-digit hex colour. Labels are the React keys
  // and should differ within a task.
  return (
    <PointsCard style={styles.card}>
      <View style={styles.row}>
        <SolidIcon
          name={completed ? 'circle-check' : icon || 'layer-group'}
          size={20}
          color={completed ? POINTS_COLORS.done : palette.primary}
        />
        <View style={styles.words}>
          <Text weight="600">{title}</Text>
          <Text size="note" tone="sub">
            {desc}
          </Text>
        </View>
        <TaskReward
          task={task}
          isBusy={isBusy}
          onAct={onAct}
          doneLabel={t('已领取')}
          openLabel={t('查看条件')}
        />
      </View>
      <View style={styles.conditions}>
        {conditions.map(({ label, met }) => (
          <View
            key={label}
            style={[styles.condition, { backgroundColor: met ? `${POINTS_COLORS.done}20` : palette.bg }]}
          >
            <SolidIcon
              name={met ? 'check' : 'circle-dot'}
              size={11}
              color={met ? POINTS_COLORS.doneInk : PAINT.grey}
            />
            <Text size="note" color={met ? POINTS_COLORS.doneInk : palette.sub}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  conditions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  condition: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
