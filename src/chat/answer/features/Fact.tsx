import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

type FactProps = { icon: IconName; color: string; /** A source text. */ label?: string; text: string };

/** One fact beside its sign. */
export function Fact({ icon, color, label, text }: FactProps) {
  const { t } = useSettings();
  return (
    <View style={styles.fact}>
      <View style={styles.factIcon}>
        <Icon name={icon} size={16} color={color} />
      </View>
      <View style={styles.words}>
        {!!label && (
          <Text size="note" tone="sub">
            {t(label)}
          </Text>
        )}
        <Text size="body">{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: 10 },
  factIcon: { marginTop: 2 },
  words: { flex: 1 },
});
