import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

import { PERMISSION_LEVELS, type PermissionLevel } from './archivePermissions';

type LevelChoiceProps = {
  label: string;
  level: PermissionLevel;
  onChoose: (level: PermissionLevel) => void;
  isSmall?: boolean;
};

/** How much may be seen; each level has its colour. */
export function LevelChoice({ label, level, onChoose, isSmall = false }: LevelChoiceProps) {
  const { palette, isDark, t } = useSettings();
  const colors = {
    none: palette.sub,
    basic: isDark ? PAINT.champagne : PAINT.ochre,
    full: palette.primaryDeep,
  } satisfies Record<PermissionLevel, string>;
  return (
    <View role="radiogroup" aria-label={label} style={styles.levels}>
      {PERMISSION_LEVELS.map(({ value, label: name }) => {
        const isChosen = value === level;
        const color = colors[value];
        return (
          <Touch
            key={value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(value)}
            style={styles.surface}
          >
            <View
              style={[
                styles.level,
                isSmall && styles.small,
                isChosen
                  ? { backgroundColor: hexToRgba(color, 0.14), borderColor: hexToRgba(color, 0.5) }
                  : { borderColor: palette.border },
              ]}
            >
              <Text
                size={isSmall ? 'note' : 'detail'}
                weight={isChosen ? '700' : '400'}
                color={isChosen ? color : palette.sub}
                style={styles.name}
              >
                {t(name)}
              </Text>
            </View>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  levels: { flexDirection: 'row', gap: 8 },
  surface: { flex: 1, minHeight: 44, justifyContent: 'center' },
  level: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 13,
    borderWidth: 1,
  },
  small: { minHeight: 32, borderRadius: 11 },
  name: { textAlign: 'center' },
});
