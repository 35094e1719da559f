/*
 * Shows how a skill is meant to work: the agent's settings, the chain of thoughts, the trace of
 * the latest run and the steps to carry out. Everything is read from the loaded file and nothing
 * is written or kept in state. The small heading used between the sections is shared with the
 * other tabs.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { apart, labelled } from '@/i18n/joined';

import type { SkillFile } from '../skillsApi';

/** Who does it, by which thoughts, in which steps, and how that went last. */
export function SkillPlan({ skill, runs }: SkillFile) {
  const { t, palette } = useSettings();
  // Each of these may be missing from a skill; the defaults leave a heading with nothing below it
  // instead of failing on `map`.
  const { agent = {}, thought_chain = [], steps = [] } = skill;
  // Takes the first run as the latest, so the list has to arrive newest first. With no runs, or a
  // first run without a trace, the list is empty and its heading is left out as well. An entry
  // reads "1. thought → observation", and the arrow goes when there is no observation.
  const lastTrace = runs.at(0)?.trace ?? [];
  return (
    <Pane>
      <Heading>{t('智能体设定')}</Heading>
      <Line label={t('角色')} value={agent.role && t(agent.role)} />
      <Line label={t('目标')} value={agent.goal} />
      <Line label={t('工具')} value={agent.tools && apart(t, agent.tools.map(t))} />
      <Line label={t('约束')} value={agent.constraints && apart(t, agent.constraints.map(t), '；')} />

      <Heading>{t('思维链')}</Heading>
      {thought_chain.map(({ thought, action }, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.place, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" weight="700" tone="primaryDeep">
              {index + 1}
            </Text>
          </View>
          <View style={styles.words}>
            {!!thought && <Text size="body">{labelled(t, t('思考'), t(thought))}</Text>}
            {!!action && (
              <Text size="detail" tone="sub">
                {labelled(t, t('动作'), t(action))}
              </Text>
            )}
          </View>
        </View>
      ))}

      {lastTrace.length > 0 && <Heading>{t('最近一次轨迹')}</Heading>}
      {lastTrace.map(({ thought = '', observation }, index) => (
        <Text key={index} size="detail" tone="sub">
          {`${index + 1}. ${t(thought)}${observation ? ` → ${observation}` : ''}`}
        </Text>
      ))}

      <Heading>{t('可执行步骤')}</Heading>
      {steps.map(({ type, ref, needConfirm }, index) => (
        <View key={index} style={styles.row}>
          <Icon
            name={needConfirm ? 'warning-outline' : 'checkmark-circle-outline'}
            tone={needConfirm ? 'warning' : 'primary'}
          />
          <Text size="body" style={styles.words}>
            {`${t(type)} · ${t(ref)}${needConfirm ? t('（需确认）') : ''}`}
          </Text>
        </View>
      ))}
    </Pane>
  );
}

/**
 * Takes a single string, so callers pass text that is already translated. The role lets screen
 * readers announce it as a heading.
 */
export const Heading = ({ children }: { children: string }) => (
  <Text role="heading" weight="700">
    {children}
  </Text>
);

/**
 * Leaves out the whole row when the value is undefined or empty, so an agent that has only a goal
 * gets one row and no bare labels.
 */
function Line({ label, value }: { label: string; value?: string }) {
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Text size="body" tone="sub" style={styles.label}>
        {label}
      </Text>
      <Text size="body" style={styles.words}>
        {value}
      </Text>
    </View>
  );
}

/**
 * `place` is a circle because its radius of 12 is half its side of 24; `minWidth` on `label` lets
 * short labels line up and longer ones grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  label: { minWidth: 44 },
  place: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
