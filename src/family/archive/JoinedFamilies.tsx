import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import type { JoinedFamily } from '../familyApi';
import { FirstLetter } from './FirstLetter';

type JoinedFamiliesProps = {
  joined: readonly JoinedFamily[];
  onLeave: (family: JoinedFamily) => void;
};

/** Whose family the user has joined, with the way out. */
export function JoinedFamilies({ joined, onLeave }: JoinedFamiliesProps) {
  const { t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="people-circle-outline" title={t('在这些家庭里')} />
      {joined.map((family) => (
        <View key={family.id} style={styles.line}>
          <FirstLetter name={family.name} />
          <Text weight="600" numberOfLines={2} style={styles.name}>
            {tpl(t, '{name}的家庭', { name: family.name })}
          </Text>
          <TextLink label={t('退出')} tone="danger" onPress={() => onLeave(family)} />
        </View>
      ))}
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  name: { flex: 1 },
});
