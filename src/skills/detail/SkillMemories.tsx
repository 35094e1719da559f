/*
 * Lists what has been remembered for a skill and lets the user add an entry or remove one. The
 * text being typed belongs to the parent, while each row keeps its own write and its own mark of
 * being gone. Both writes follow the same order: the service first, then what is on screen, then
 * `skillIsStale` for the skill.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { MEMORY_KIND_LABEL, type SkillMemory } from '../skillRecords';
import { addMemory, deleteMemory, skillIsStale } from '../skillsApi';
import { useSkillWrite } from '../useSkillWrite';
import { Heading } from './SkillPlan';

type SkillMemoriesProps = {
  skillId: string;
  token: string;
  memories: readonly SkillMemory[];
  /** What is being typed; it outlives a look at another tab. */
  draft: string;
  onDraft: (draft: string) => void;
};

export function SkillMemories({ skillId, token, memories, draft, onDraft }: SkillMemoriesProps) {
  const { t } = useSettings();
  // Blanks alone count as nothing: the button turns quiet and a press does nothing. What gets
  // saved is this trimmed text, not the raw draft.
  const text = draft.trim();
  // The draft is cleared only after `addMemory` has resolved, so a rejected request leaves the
  // typed words in the box for another try.
  const save = useSkillWrite(async () => {
    await addMemory(token, skillId, 'preference', text);
    onDraft('');
    await skillIsStale(skillId);
  }, '保存失败');
  return (
    <Pane>
      <Heading>{t('技能记忆（越用越准）')}</Heading>
      {memories.length === 0 && (
        <Text size="detail" tone="sub">
          {t('还没有记忆，可以手动补充')}
        </Text>
      )}
      {memories.map((memory) => (
        <MemoryRow key={memory.id} memory={memory} skillId={skillId} token={token} />
      ))}
      <TextBox value={draft} onChangeText={onDraft} placeholder={t('补充一条记忆，如：预算不超过 200 元')} />
      <Button
        kind={text ? 'primary' : 'quiet'}
        label={t('保存记忆')}
        busy={save.isBusy}
        onPress={() => (text ? save.run() : undefined)}
      />
    </Pane>
  );
}

type MemoryRowProps = { memory: SkillMemory; skillId: string; token: string };

/**
 * A memory without a kind is shown as a fact; a kind for which no label is found gets an empty
 * badge.
 */
function MemoryRow({ memory: { id, kind = 'fact', content }, skillId, token }: MemoryRowProps) {
  const { t } = useSettings();
  const [isGone, setIsGone] = useState(false);
  const drop = useSkillWrite(async () => {
    await deleteMemory(token, id);
    // Hides the row without waiting for a fresh list. The mark stays with the right memory because
    // the rows are keyed by id.
    setIsGone(true);
    await skillIsStale(skillId);
  }, '删除失败');
  // Must stay below the hooks, since React needs the same hooks to run on every render of a row.
  if (isGone) return null;
  return (
    <View style={styles.row}>
      <View>
        <TintedBadge>{t(entryIn(MEMORY_KIND_LABEL, kind) ?? '')}</TintedBadge>
      </View>
      <Text size="body" style={styles.words}>
        {content}
      </Text>
      <IconButton
        icon="close"
        label={tpl(t, '删除{name}', { name: content })}
        disabled={drop.isBusy}
        onPress={drop.run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
});
