import { StyleSheet, View } from 'react-native';

import type { HealthNoteBlock } from '@/chat/conversation/chatMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { holdsFact, titleOfPart, withFact, withoutFact } from '@/core/profiles/healthFacts';
import type { PastHistory } from '@/core/profiles/healthHistory';
import { saveHealthRecord, useHealthRecord } from '@/core/profiles/healthRecords';
import { useWrite } from '@/core/requests/useWrite';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { labelled } from '@/i18n/joined';

import { useRichPalette } from '../richPalette';

/** What the user has said of their health: whether it stands in their past history, and the way to change that. */
export function HealthNoteCard({ facts, isOver }: HealthNoteBlock) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const { data } = useHealthRecord('past');
  const save = useWrite((before: PastHistory, after: PastHistory) =>
    saveHealthRecord('past', { before, after }),
  );
  if (!data) return null;
  const { record: past } = data;
  const isNoted = facts.every((fact) => holdsFact(past, fact));
  const change = () => save.run(past, facts.reduce(isNoted ? withoutFact : withFact, past));
  const unnoted = t(isOver ? '已从你的健康档案里去掉' : '要记入你的健康档案吗？');

  return (
    <View style={[styles.card, { backgroundColor: colors.faint, borderColor: colors.border }]}>
      <View style={styles.head}>
        <Icon name={isNoted ? 'checkmark-circle' : 'create-outline'} size={18} color={colors.primary} />
        <Text size="body" weight="700" color={colors.text} style={styles.words}>
          {isNoted ? t('已记入你的健康档案') : unnoted}
        </Text>
        <TextLink label={t(isNoted || isOver ? '撤销' : '记下来')} onPress={() => void change()} />
      </View>
      {facts.map(({ part, name }) => (
        <Text key={part + name} size="detail" color={colors.secondary}>
          {labelled(t, t(titleOfPart(part)), t(name))}
        </Text>
      ))}
      {save.failure && (
        <Text size="detail" tone="danger">
          {t(save.failure)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, paddingHorizontal: 12, paddingVertical: 12, borderRadius: 14, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
