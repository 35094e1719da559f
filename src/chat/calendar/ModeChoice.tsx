import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { PlanAddMode } from '@/cultivation/customTasks';

import { PLAN_ADD_MODES } from './planAddModes';

const MODES = Object.keys(PLAN_ADD_MODES) as PlanAddMode[];

type ModeChoiceProps = { mode: PlanAddMode; onChoose: (mode: PlanAddMode) => void };

export function ModeChoice({ mode, onChoose }: ModeChoiceProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.choice}>
      <View role="radiogroup" style={[styles.modes, { backgroundColor: palette.primaryLight }]}>
        {MODES.map((key) => {
          const isChosen = key === mode;
          return (
            <Touch
              key={key}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(key)}
              style={[styles.mode, isChosen && [styles.chosen, { backgroundColor: palette.card }]]}
            >
              <Text size={14} weight={isChosen ? '700' : '400'} tone={isChosen ? 'primaryDeep' : 'sub'}>
                {t(PLAN_ADD_MODES[key].label)}
              </Text>
            </Touch>
          );
        })}
      </View>
      <Text size={12} tone="sub" style={styles.description}>
        {t(PLAN_ADD_MODES[mode].description)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 6, marginTop: 4 },
  modes: { flexDirection: 'row', padding: 3, borderRadius: 16 },
  mode: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  chosen: { boxShadow: '0 2px 8px rgba(60, 34, 140, 0.12)' },
  description: { textAlign: 'center' },
});
