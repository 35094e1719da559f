import { ScrollView, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import { CAMERA_MODES, type CameraMode } from './cameraModes';

const KEYS = Object.keys(CAMERA_MODES) as CameraMode[];

type ModeChoiceProps = { mode: CameraMode; onChoose: (mode: CameraMode) => void };

/** One row, which scrolls where the language is longer than the screen is wide. */
export function CameraModeChoice({ mode, onChoose }: ModeChoiceProps) {
  const { t } = useSettings();
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {KEYS.map((key) => (
        <Touch
          key={key}
          role="radio"
          aria-checked={key === mode}
          onPress={() => onChoose(key)}
          style={[styles.chip, key === mode && styles.chosen]}
        >
          <Text size="detail" weight={key === mode ? '700' : '400'} style={key === mode && styles.dark}>
            {t(CAMERA_MODES[key].label)}
          </Text>
        </Touch>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  chip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 10, borderRadius: 22 },
  chosen: { backgroundColor: WHITE },
  dark: { color: PAINT.dusk },
});
