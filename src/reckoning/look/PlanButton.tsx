import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Icon, type IconName } from '@/core/screen/Icon';
import { feel } from '@/core/screen/press/feel';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { fillOf, hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { addCustomTasks, type AddCustomTasksRequest } from '@/cultivation/customTasks';

export type PlanAddState = 'idle' | 'adding' | 'added';

/** How far the page's tasks are on their way into the calendar. */
export type Plan = { state: PlanAddState; addTasks: () => unknown };

/** Puts what a page advises into the calendar, once; from then on it leads there. */
export function usePlanAdding() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [isAdded, setIsAdded] = useState(false);
  const openPlan = () => router.push('/cultivation');
  const write = useWrite(
    async (request: AddCustomTasksRequest, textFor: (count: number) => string) => {
      const { added } = await addCustomTasks(request);
      setIsAdded(true);
      feel('medium');
      // Tasks that were there before are in the calendar as well.
      const count = added || request.tasks.length;
      showAlert(t('已加入养生计划'), textFor(count), [
        { text: t('继续查看'), style: 'cancel' },
        { text: t('前往养生日历'), onPress: openPlan },
      ]);
    },
    {
      stale: [['cultivation']],
      otherwise: '添加失败，请稍后重试',
      onFailure: (reason) => showAlert(t('提示'), t(reason)),
    },
  );
  const state: PlanAddState = isAdded ? 'added' : write.isBusy ? 'adding' : 'idle';
  return { add: write.run, state, openPlan };
}

type PlanButtonProps = {
  label: string;
  icon: IconName;
  isBusy?: boolean;
  /** What it is for has been done. */
  isDone?: boolean;
  kind?: 'primary' | 'quiet' | 'gold';
  testID?: string;
  onPress: () => unknown;
};

/** One of the actions at the end of a page. */
export function PlanButton({
  label,
  icon,
  isBusy = false,
  isDone,
  kind = 'quiet',
  testID,
  onPress,
}: PlanButtonProps) {
  const { palette } = useSettings();
  const { fill, done, ink } = {
    primary: { fill: fillOf(palette.primary), done: PAINT.fir, ink: WHITE },
    quiet: { fill: palette.primaryLight, done: hexToRgba(PAINT.fir, 0.35), ink: palette.text },
    gold: { fill: GOLD, done: GOLD, ink: PAINT.chestnut },
  }[kind];
  return (
    <Touch
      testID={testID}
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.button, { backgroundColor: isDone ? done : fill }]}
    >
      <View style={styles.icon}>
        {isBusy ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} size={19} color={ink} />}
      </View>
      <Text size="body" weight="700" style={[styles.label, { color: ink }]}>
        {label}
      </Text>
    </Touch>
  );
}

type AddButtonProps = {
  plan: Plan;
  /** What it says before and after. */
  label: string;
  added: string;
  kind?: 'primary';
  testID?: string;
};

/** Puts the page's tasks into the calendar; once they are there, it leads to them. */
export const AddButton = ({ plan: { state, addTasks }, label, added, ...button }: AddButtonProps) => (
  <PlanButton
    {...button}
    icon={state === 'added' ? 'checkmark-circle' : 'calendar'}
    label={state === 'added' ? added : label}
    isBusy={state === 'adding'}
    isDone={state === 'added'}
    onPress={addTasks}
  />
);

export const GOLD = PAINT.honey;

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 56,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 8,
    paddingVertical: 9,
  },
  icon: { height: 22, justifyContent: 'center' },
  label: { textAlign: 'center' },
});
