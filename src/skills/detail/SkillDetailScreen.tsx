/*
 * Loads one skill together with its runs and memories as a single resource and lays them out below
 * a header. The id comes from the route and the token from the session; both go into the resource,
 * and the loaded file is then handed down to the head, the action buttons and one of three tabs.
 * The head works out from the wording of the skill whether it can ring every day and warns when it
 * cannot, or when it has yet to be enabled.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { LineTabs } from '@/core/screen/press/LineTabs';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { successRate, type Skill } from '../skillRecords';
import { parseSkillSchedule, unlikeEveryDay } from '../skillTimes';
import { skillOf, type SkillFile } from '../skillsApi';
import { SkillActions } from './SkillActions';
import { SkillMemories } from './SkillMemories';
import { SkillPlan } from './SkillPlan';
import { SkillRuns } from './SkillRuns';

/** All about one skill. */
export function SkillDetailScreen() {
  const { t } = useSettings();
  const { id } = useSafeSearchParams<'/skill-detail'>();
  const token = useAuth().session?.access_token ?? '';
  const skill = useResource(skillOf(id, token));
  // The header shows the general title until the file has loaded, and also when the name is empty,
  // because `||` passes over an empty string where `??` would not.
  return (
    <Screen>
      <PageHeader title={skill.data?.skill.name || t('技能详情')} />
      <ScrollView contentContainerStyle={page.column}>
        <Loaded resource={skill}>{(file) => <SkillPage file={file} token={token} />}</Loaded>
      </ScrollView>
    </Screen>
  );
}

/**
 * These texts serve as labels and as keys: the chosen one is found by comparing text and turned
 * back into a number by `indexOf`. They must therefore differ from one another and keep the order
 * that the `tab === 0`, `1` and `2` checks below rely on.
 */
const TABS = zh(['智能体与思维链', '技能记忆', '运行记录']);

function SkillPage({ file, token }: { file: SkillFile; token: string }) {
  const { t } = useSettings();
  const [tab, setTab] = useState(0);
  // Held here because `SkillMemories` is unmounted whenever another tab is chosen, and state of
  // its own would be lost with it.
  const [draft, setDraft] = useState('');
  const { skill, runs, memories } = file;
  return (
    <>
      <SkillHead skill={skill} />
      <SkillActions skill={skill} token={token} />
      <LineTabs
        tabs={TABS}
        nameOf={t}
        isChosen={(label) => label === TABS[tab]}
        onChoose={(label) => setTab(TABS.indexOf(label))}
      />
      {tab === 0 && <SkillPlan {...file} />}
      {tab === 1 && (
        <SkillMemories
          skillId={skill.id}
          token={token}
          memories={memories}
          draft={draft}
          onDraft={setDraft}
        />
      )}
      {tab === 2 && <SkillRuns runs={runs} />}
    </>
  );
}

const MOST_KEYWORDS = 8;

function SkillHead({ skill }: { skill: Skill }) {
  const { t } = useSettings();
  // The count and the rate have different bases: the rate divides by successes plus failures, not
  // by `run_count`. Four runs with two successes and one failure read as 4 and 67%.
  const { name, summary, trigger_text, status, run_count = 0, keywords = [] } = skill;
  // The phrase that ties the skill to certain days, or undefined. With a phrase, only the first
  // warning shows. Without one, "早8点晚8点吃药" on a draft yields two times and so the hint that it
  // rings once enabled, while a text without any time yields neither.
  const when = unlikeEveryDay(skill);
  return (
    <Pane>
      <View style={styles.line}>
        <Text size="title" weight="700" style={styles.name}>
          {name}
        </Text>
        {status === 'draft' && <TintedBadge size="md">{t('草稿')}</TintedBadge>}
      </View>
      {!!(summary || trigger_text) && <Text tone="sub">{summary || trigger_text}</Text>}
      {!!when && (
        <Text tone="warning">
          {tpl(t, '「{when}」不是每天的事：我只会每天提醒，到时候不会响。你说一声，我就开始', { when })}
        </Text>
      )}
      {!when && status !== 'enabled' && parseSkillSchedule(skill).length > 0 && (
        <Text tone="warning">{t('启用以后才会提醒')}</Text>
      )}
      <Text size="detail" tone="sub">
        {tpl(t, '预演 {n} 次 · 成功率 {r}', { n: run_count, r: t(successRate(skill)) })}
      </Text>
      {keywords.length > 0 && (
        <View style={styles.keywords}>
          {keywords.slice(0, MOST_KEYWORDS).map((keyword, index) => (
            <TintedBadge key={index}>{keyword}</TintedBadge>
          ))}
        </View>
      )}
    </Pane>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  keywords: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
