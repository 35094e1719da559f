import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import type { CultivationTask } from '../../cultivationTask';
import { TaskViz } from '../../visuals/TaskViz';
import type { PlanDay } from '../cultivationPlan';

import { tickOf, type Tick } from './planTicks';

type DayCardProps = {
  day: PlanDay;
  isOpen: boolean;
  onToggle: () => void;
  ticks: readonly Tick[];
  onTick: (tick: Tick) => void;
};

/** A day of a plan, and the tasks that can be chosen from it. */
export function DayCard({ day: planDay, isOpen, onToggle, ticks, onTick }: DayCardProps) {
  const { palette, t } = useSettings();
  const { day, theme = '', focus, note, tasks } = planDay;
  const chosen = tasks.filter((_, index) => ticks.includes(tickOf(day, index))).length;
  return (
    <View style={[styles.card, { borderColor: palette.border }]}>
      <Touch aria-expanded={isOpen} onPress={onToggle} style={styles.head}>
        <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
          <Text size="body" weight="700" tone="primaryDeep">
            {day}
          </Text>
        </View>
        <View style={styles.words}>
          <Text size="body" weight="700" numberOfLines={1}>
            {theme}
          </Text>
          {!!focus && (
            <Text size="note" tone="sub" numberOfLines={2}>
              {focus}
            </Text>
          )}
        </View>
        <Text size="note" tone="sub">
          {tpl(t, '{chosen}/{total} 项', { chosen, total: tasks.length })}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </Touch>
      {isOpen &&
        tasks.map((task, index) => (
          <TaskRow
            key={index}
            task={task}
            isTicked={ticks.includes(tickOf(day, index))}
            onTick={() => onTick(tickOf(day, index))}
          />
        ))}
      {isOpen && !!note && (
        <Text size="note" tone="sub" style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

type TaskRowProps = { task: Partial<CultivationTask>; isTicked: boolean; onTick: () => void };

function TaskRow({ task, isTicked, onTick }: TaskRowProps) {
  const { palette, t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const {
    taskName = '',
    taskType = '',
    practiceTime,
    viz,
    detail,
    steps,
    materials,
    principle,
    taboo,
  } = task;
  return (
    <View style={[styles.task, { borderColor: palette.border }]}>
      <View style={styles.taskHead}>
        <Touch
          role="checkbox"
          aria-checked={isTicked}
          aria-label={taskName}
          onPress={onTick}
          style={styles.box}
        >
          <Icon
            name={isTicked ? 'checkmark-circle' : 'ellipse-outline'}
            size={22}
            tone={isTicked ? 'primary' : 'dim'}
          />
        </Touch>
        <Touch
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.name, !isTicked && styles.faint]}
        >
          <View style={styles.words}>
            <Text size="body" weight="600" numberOfLines={1}>
              {taskName}
            </Text>
            <Text size="note" tone="sub" numberOfLines={1}>
              {[t(taskType), practiceTime].filter(Boolean).join(' · ')}
            </Text>
          </View>
          <Icon name={isOpen ? 'chevron-down' : 'chevron-forward'} size={15} tone="dim" />
        </Touch>
      </View>
      {isOpen && (
        <View style={styles.detail}>
          {!!viz?.type && (
            <View style={[styles.viz, { backgroundColor: palette.primaryLight }]}>
              <TaskViz viz={viz} detail={detail} />
            </View>
          )}
          {steps?.filter(Boolean).map((step, index) => (
            <Text key={index} size="detail">{`${index + 1}. ${step}`}</Text>
          ))}
          <Line label={t('材料与用量')} value={materials} />
          <Line label={t('要旨')} value={principle} />
          <Line label={t('禁忌提醒')} value={taboo} isWarning />
        </View>
      )}
    </View>
  );
}

function Line({ label, value, isWarning }: { label: string; value?: string; isWarning?: boolean }) {
  const { t } = useSettings();
  return (
    !!value && (
      <Text size="detail" tone={isWarning ? 'danger' : 'sub'}>
        {labelled(t, label, value)}
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 18, paddingHorizontal: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60, paddingVertical: 8 },
  badge: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, minWidth: 0 },
  note: { paddingBottom: 12, fontStyle: 'italic' },
  task: { borderTopWidth: StyleSheet.hairlineWidth },
  taskHead: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 44, height: 52, alignItems: 'flex-start', justifyContent: 'center' },
  name: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52 },
  faint: { opacity: 0.45 },
  detail: { gap: 8, paddingBottom: 14 },
  viz: { padding: 12, borderRadius: 16 },
});
