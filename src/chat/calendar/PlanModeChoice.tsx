import { StyleSheet, View } from 'react-native';

import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import type { PlanAddMode } from '@/cultivation/customTasks';

import { PLAN_ADD_MODES } from './planAddModes';

const MODES = Object.keys(PLAN_ADD_MODES) as PlanAddMode[];

type ModeChoiceProps = { mode: PlanAddMode; onChoose: (mode: PlanAddMode) => void };

export function PlanModeChoice({ mode, onChoose }: ModeChoiceProps) {
  const { t } = useSettings();
  return (
    <View style={styles.choice}>
      <Segments
        options={MODES}
        nameOf={(key) => t(PLAN_ADD_MODES[key].label)}
        isChosen={(key) => key === mode}
        onChoose={onChoose}
      />
      <Text size="note" tone="sub" style={styles.description}>
        {t(PLAN_ADD_MODES[mode].description)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 6 },
  description: { textAlign: 'center' },
});
