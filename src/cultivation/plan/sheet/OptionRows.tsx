import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type OptionRowsProps<Key extends string> = {
  label: string;
  /** One that is recommended has a badge. */
  options: Readonly<Record<Key, { title: string; subtitle: string; badge?: string }>>;
  chosen: Key;
  onChoose: (key: Key) => void;
};

/** One choice of a few, each explained in a line. */
export function OptionRows<Key extends string>({ label, options, chosen, onChoose }: OptionRowsProps<Key>) {
  const { palette, t } = useSettings();
  return (
    <View role="radiogroup" aria-label={label} style={styles.rows}>
      {(Object.keys(options) as Key[]).map((key) => (
        <Touch
          key={key}
          role="radio"
          aria-checked={key === chosen}
          onPress={() => onChoose(key)}
          style={[
            styles.row,
            { borderColor: key === chosen ? palette.primary : palette.border },
            key === chosen && { backgroundColor: palette.primaryLight },
          ]}
        >
          <Icon
            name={key === chosen ? 'radio-button-on' : 'radio-button-off'}
            tone={key === chosen ? 'primary' : 'dim'}
          />
          <View style={styles.words}>
            <View style={styles.title}>
              <Text size="body" weight="600">
                {t(options[key].title)}
              </Text>
              {options[key].badge && (
                <View style={[styles.badge, { backgroundColor: fillOf(palette.primary) }]}>
                  <Text size="mark" weight="700" style={styles.white}>
                    {t(options[key].badge)}
                  </Text>
                </View>
              )}
            </View>
            <Text size="note" tone="sub">
              {t(options[key].subtitle)}
            </Text>
          </View>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderWidth: 1,
  },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingHorizontal: 7, borderRadius: 8 },
  white: { color: WHITE },
});
