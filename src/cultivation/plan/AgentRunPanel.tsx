import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { AgentStageRow } from './AgentStageRow';
import type { PlanRun } from './planRun';

/** How many agents there are before they have introduced themselves. */
const USUAL_AGENTS = 6;

const ADVANCE_MS = 320;

type AgentRunPanelProps = {
  run: PlanRun;
  /** Smaller, for a bubble of the conversation. */
  compact?: boolean;
};

/** How the agents get on with a plan. */
export function AgentRunPanel({ run, compact = false }: AgentRunPanelProps) {
  const { t } = useSettings();
  const { stages, error, stop, percent } = run;
  const done = stages.filter(({ status }) => status === 'done').length;
  const count = ` · ${done}/${stages.length || USUAL_AGENTS}`;
  const title = stop ? zh('AI 智能体正在协同编排') : zh('编排完成');

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Icon name="sparkles" size={compact ? 15 : 18} tone="primary" />
        <Text size={compact ? 'body' : 'heading'} weight="700" numberOfLines={1} style={styles.title}>
          {error ? t('计划生成未成功') : t(title) + count}
        </Text>
        {stop && <TextLink label={t('停止')} size={compact ? 'detail' : 'body'} onPress={stop} />}
      </View>
      <Progress percent={percent} hasFailed={!!error} />
      {!!error && (
        <Text size="detail" tone="danger">
          {t(error)}
        </Text>
      )}
      {stages.map((stage) => (
        <AgentStageRow key={stage.id} stage={stage} isRunGoing={!!stop} compact={compact} />
      ))}
      {run.logs.length > 0 && <Thoughts run={run} />}
    </View>
  );
}

function Progress({ percent, hasFailed }: { percent: number; hasFailed: boolean }) {
  const { palette } = useSettings();
  const share = Math.min(100, Math.max(0, percent));
  const [shown] = useState(() => new Animated.Value(share));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: share,
      duration: prefersStillness() ? 0 : ADVANCE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
  }, [shown, share]);
  const width = shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View
      role="progressbar"
      aria-valuenow={share}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.track, { backgroundColor: palette.primaryLight }]}
    >
      <Animated.View
        style={[styles.fill, { width, backgroundColor: hasFailed ? palette.danger : palette.primary }]}
      />
    </View>
  );
}

const NEWEST = 4;

/** The agents' reasoning, the newest first. */
function Thoughts({ run: { logs, stages } }: { run: PlanRun }) {
  const { palette, t } = useSettings();
  const [showsAll, setShowsAll] = useState(false);
  const nameOf = (id: string) => t(stages.find((stage) => stage.id === id)?.agent ?? '');
  const shown = (showsAll ? logs : logs.slice(-NEWEST)).map(({ stageId, text }) => ({
    agent: nameOf(stageId),
    text,
  }));
  return (
    <View style={[styles.thoughts, { backgroundColor: palette.primaryLight }]}>
      <Text size="note" weight="700" tone="sub">
        {t('思考过程')}
      </Text>
      {shown.reverse().map(({ agent, text }, index) => (
        <Text key={logs.length - index} size="note" tone="sub">
          <Text size="note" weight="600" tone="primaryDeep">
            {agent && `${agent}  `}
          </Text>
          {text}
        </Text>
      ))}
      {logs.length > NEWEST && (
        <TextLink
          size="note"
          label={showsAll ? t('收起') : tpl(t, '展开全部 ({count})', { count: logs.length })}
          onPress={() => setShowsAll(!showsAll)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  title: { flex: 1 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
  thoughts: { gap: 4, padding: 12, borderRadius: 12 },
});
