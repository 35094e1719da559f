import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';

import { CATEGORY_LABEL, ORIGIN_LABEL, successRate, type Skill } from '../skillRecords';
import { switchSkill } from '../skillsApi';
import { useSkillWrite } from '../useSkillWrite';

export function SkillCard({ skill }: { skill: Skill }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const token = useAuth().session?.access_token;
  const change = useSkillWrite(switchSkill, '操作失败');
  const { id, name, summary, trigger_text, status, origin = 'manual', category = 'custom' } = skill;
  const { success_count = 0, fail_count = 0 } = skill;
  const isDraft = status === 'draft';
  const isEnabled = status === 'enabled';
  const tags = [entryIn(ORIGIN_LABEL, origin), entryIn(CATEGORY_LABEL, category)].filter(
    (label) => label !== undefined,
  );
  return (
    <View>
      <Touch
        onPress={router.to('/skill-detail', { id })}
        style={[
          styles.card,
          { backgroundColor: palette.card, borderColor: isDraft ? palette.primary : palette.border },
        ]}
      >
        <View style={styles.head}>
          <Icon name={isEnabled ? 'sparkles' : 'sparkles-outline'} size={22} tone="primary" />
          <View style={styles.words}>
            <Text size="heading" weight="700" numberOfLines={2}>
              {name}
            </Text>
            <Text size="detail" tone="sub" numberOfLines={2}>
              {summary || trigger_text || t('暂无说明')}
            </Text>
          </View>
        </View>
        <View style={styles.tags}>
          {tags.map((label) => (
            <TintedBadge key={label}>{t(label)}</TintedBadge>
          ))}
          <Text size="note" tone="sub">
            {tpl(t, '预演 {n} 次 · 成功率 {r}', {
              n: success_count + fail_count,
              r: t(successRate(skill)),
            })}
          </Text>
        </View>
        {isDraft && (
          <Text size="note" weight="600" tone="primaryDeep">
            {t('草稿待你确认 · 确认后即可复用')}
          </Text>
        )}
      </Touch>
      {/* Beside the card, not in it: a button holds no other control. */}
      <View style={styles.switch}>
        <Switch
          label={name}
          value={isEnabled}
          disabled={change.isBusy}
          onChange={() => token && void change.run(token, skill)}
        />
      </View>
    </View>
  );
}

const SWITCH_WIDTH = 50;

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 20, borderWidth: 1 },
  head: { flexDirection: 'row', gap: 12, paddingEnd: SWITCH_WIDTH + 12 },
  words: { flex: 1, gap: 2 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  switch: { position: 'absolute', top: 18, end: 16 },
});
