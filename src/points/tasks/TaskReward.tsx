import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { DoneMark } from '../look/DoneMark';
import { PillButton } from '../look/PillButton';
import { POINTS_COLORS } from '../look/pointsColors';
import type { FubaoTask } from '../pointsApi';

type TaskRewardProps = {
  task: FubaoTask;
  isBusy: boolean;
  onAct: () => void;
  /** In place of the task's own words, when it is done and while it waits. */
  doneLabel?: string;
  openLabel?: string;
};

/** What a task brings, over the button that leads to it or takes it. */
export function TaskReward({ task, isBusy, onAct, doneLabel, openLabel }: TaskRewardProps) {
  const { t } = useSettings();
  const { key, title, rewardText, actionText, completed, claimable } = task;
  const isCheckingIn = isBusy && key === 'sign_in';
  const label = isCheckingIn ? t('签到中') : claimable ? t('领取') : (openLabel ?? t(actionText));
  return (
    <View style={styles.end}>
      <Text size="detail" weight="700" color={POINTS_COLORS.goldInk}>
        {rewardText}
      </Text>
      {completed ? (
        <DoneMark label={doneLabel ?? t('已完成')} />
      ) : (
        <PillButton
          isGold={claimable}
          isQuiet={!claimable}
          label={label}
          description={`${title} ${label}`}
          busy={isBusy && !isCheckingIn}
          disabled={isCheckingIn}
          onPress={onAct}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end', gap: 2 } });
