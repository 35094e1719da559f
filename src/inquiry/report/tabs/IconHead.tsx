import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import { SourceTag } from '../../look/SourceTag';

type IconHeadProps = { icon: IconName; title: string; tag?: string; color?: string };

/** The title of a card with its picture, and where the card's statement comes from. */
export function IconHead({ icon, title, tag, color }: IconHeadProps) {
  const { t } = useSettings();
  return (
    <View style={styles.head}>
      <Icon name={icon} size={18} {...(color ? { color } : { tone: 'primaryDeep' })} />
      <Text role="heading" size="heading" weight="700" style={styles.title}>
        {t(title)}
      </Text>
      {tag && color && <SourceTag label={tag} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { flexGrow: 1, flexShrink: 1 },
});
