/*
 * Two cards of people tied to the user through families: those whose family the user joined, and
 * those who are relatives through somebody else's. Both draw the same line and differ in the words
 * and the label of the link. Neither ends a tie itself; a press only passes the record to the
 * caller.
 */
import type { ReactNode } from 'react';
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
  /**
   * Gets the whole record, not just the id, because the question that the screen asks first needs
   * the name and keepsOthers.
   */
  onLeave: (family: JoinedFamily) => void;
};

/** Whose family the user has joined, with the way out. */
export function JoinedFamilies({ joined, onLeave }: JoinedFamiliesProps) {
  const { t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="people-circle-outline" title={t('在这些家庭里')} />
      {joined.map((family) => (
        <Line
          key={family.id}
          name={family.name}
          words={tpl(t, '{name}的家庭', { name: family.name })}
          way={<TextLink label={t('退出')} tone="danger" onPress={() => onLeave(family)} />}
        />
      ))}
    </ArchiveCard>
  );
}

/**
 * Fellows have the same type as joined families, so the screen can end both kinds of tie by the
 * same call.
 */
type FellowsProps = { fellows: readonly JoinedFamily[]; onPart: (fellow: JoinedFamily) => void };

/** Who is a relative by somebody else's family: the user can part from one without leaving all. */
export function Fellows({ fellows, onPart }: FellowsProps) {
  const { t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="people-outline" title={t('其他家人')} />
      {fellows.map((fellow) => (
        <Line
          key={fellow.id}
          name={fellow.name}
          words={fellow.name}
          way={<TextLink label={t('移除')} tone="danger" onPress={() => onPart(fellow)} />}
        />
      ))}
    </ArchiveCard>
  );
}

/**
 * The name is passed apart from the words because the badge needs its first character, and a
 * translated sentence need not begin with the name.
 */
const Line = ({ name, words, way }: { name: string; words: string; way: ReactNode }) => (
  <View style={styles.line}>
    <FirstLetter name={name} />
    <Text weight="600" numberOfLines={2} style={styles.name}>
      {words}
    </Text>
    {way}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  name: { flex: 1 },
});
