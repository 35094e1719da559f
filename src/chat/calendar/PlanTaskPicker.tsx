import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { say } from '@/chat/conversation/say';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import {
  extractTasks,
  fetchCustomTaskNames,
  type CustomTaskInput,
  type PlanAddMode,
} from '@/cultivation/customTasks';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { addPlanTasks, changesIn } from './addPlanTasks';
import { PlanModeChoice } from './PlanModeChoice';
import { PLAN_ADD_MODES } from './planAddModes';
import { PlanTaskRow } from './PlanTaskRow';

type Found = {
  tasks: readonly CustomTaskInput[];
  /** Names that the calendar has already. */
  known: readonly string[];
};

type PlanTaskPickerProps = { text: string; onClose: () => void };

/** The tasks that were found in a text, to be chosen from. */
export function PlanTaskPicker({ text, onClose }: PlanTaskPickerProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [found, setFound] = useState<Found>();
  const [chosen, setChosen] = useState<ReadonlySet<CustomTaskInput>>(new Set());
  const [mode, setMode] = useState<PlanAddMode>('append');

  const leave = useEffectEvent((reason: string) => {
    say(tg(reason));
    onClose();
  });
  useEffect(() => {
    let isLeft = false;
    const find = async () => {
      try {
        const [tasks, known] = await Promise.all([
          extractTasks(text),
          // Without them no task is marked as known, and that is all.
          fetchCustomTaskNames().catch(() => []),
        ]);
        if (isLeft) return;
        if (!tasks.length) return leave(zh('该消息中未识别到可执行的养生任务'));
        setFound({ tasks, known });
        setChosen(new Set(tasks));
      } catch (error) {
        if (!isLeft) leave(reasonOf(error, '方案解析失败，请重试'));
      }
    };
    void find();
    return () => {
      isLeft = true;
    };
  }, [text]);

  if (!found) {
    return (
      <View role="progressbar" style={styles.waiting}>
        <ActivityIndicator />
        <Text size="body" tone="sub">
          {`${t('正在解析方案中的养生任务')}…`}
        </Text>
      </View>
    );
  }

  const { tasks, known } = found;
  const toggle = (task: CustomTaskInput) => {
    const next = new Set(chosen);
    if (!next.delete(task)) next.add(task);
    setChosen(next);
  };
  const add = async () => {
    try {
      const result = await addPlanTasks({
        tasks: tasks.filter((task) => chosen.has(task)),
        mode,
        source: text,
      });
      onClose();
      const changes = changesIn(result, t);
      if (!changes) return say(tg('所选任务已在养生日历计划中'));
      showAlert(
        t(mode === 'replace' ? '已替换养生日历计划' : '已加入养生日历'),
        tpl(t, '{changes}，可在养生页每日打卡', { changes }),
        [
          { text: t('继续对话'), style: 'cancel' },
          { text: t('去养生日历'), onPress: () => router.push('/cultivation') },
        ],
      );
    } catch (error) {
      say(tg(reasonOf(error, '添加失败，请重试')));
    }
  };
  const confirm = () => {
    if (!chosen.size) return say(tg('请至少选择一项任务'));
    if (mode !== 'replace') return add();
    showAlert(
      t('确认替换现有计划？'),
      t('将清空养生日历中当前由灵境对话生成的全部计划任务，替换为本次所选任务；已有的打卡记录会保留。'),
      [
        { text: t('再想想'), style: 'cancel' },
        { text: t('确认替换'), style: 'destructive', onPress: add },
      ],
    );
  };

  return (
    <>
      <SheetContent>
        <Text size="body" tone="sub">
          {tpl(t, '从方案中识别到 {count} 项可每日执行的任务，勾选后加入养生日历：', { count: tasks.length })}
        </Text>
        {known.length > 0 && (
          <Text size="detail" tone="sub">
            {tpl(t, '当前计划已有 {count} 项任务，可在下方选择添加方式', { count: known.length })}
          </Text>
        )}
        {tasks.map((task, index) => (
          <PlanTaskRow
            key={index}
            task={task}
            isChosen={chosen.has(task)}
            isKnown={known.includes(task.taskName)}
            onToggle={() => toggle(task)}
          />
        ))}
      </SheetContent>
      <SheetFoot>
        <PlanModeChoice mode={mode} onChoose={setMode} />
        <Button
          label={tpl(t, '{action}（{count}项）', {
            action: t(PLAN_ADD_MODES[mode].action),
            count: chosen.size,
          })}
          onPress={confirm}
        />
      </SheetFoot>
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 180, alignItems: 'center', justifyContent: 'center', gap: 14 },
});
