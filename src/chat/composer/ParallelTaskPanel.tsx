import { useRef, type ComponentRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useShallow } from 'zustand/react/shallow';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import type { ParallelTask } from '../conversation/conversation';
import { tasksShown } from '../conversation/parallelTasks';
import { useConversation, useConversationState } from '../conversation/useConversation';

/** Less would read as no time at all. */
const SHORTEST_MS = 50;
/** Of the window's height. */
const MOST_HEIGHT = 0.3;

/** What background agents find while an answer runs. Whoever puts it away finds it in the conversation. */
export function ParallelTaskPanel() {
  const { t, palette } = useSettings();
  const { height } = useWindowDimensions();
  const conversation = useConversation();
  const tasks = useConversationState(useShallow(tasksShown));
  const cards = useRef<ComponentRef<typeof ScrollView>>(null);
  if (!tasks.length) return null;
  return (
    <View style={styles.place}>
      <View style={[styles.panel, { backgroundColor: palette.primaryLight }]}>
        <View style={styles.head}>
          <Icon name="git-network-outline" size={15} tone="primary" />
          <Text size="note" weight="700" style={styles.title}>
            {t('后台智能体并行')}
          </Text>
          <TextLink label={t('收起')} size="note" onPress={() => conversation.setState({ tasks: [] })} />
        </View>
        <ScrollView
          ref={cards}
          // The answer above is still being read.
          style={{ maxHeight: height * MOST_HEIGHT }}
          contentContainerStyle={styles.cards}
          showsVerticalScrollIndicator={false}
          onContentSizeChange={() => cards.current?.scrollToEnd({ animated: false })}
        >
          {tasks.map((task) => (
            <TaskCard key={task.id} task={task} />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

function TaskCard({ task }: { task: ParallelTask }) {
  const { palette } = useSettings();
  const { status, question, elapsedMs = 0, agents = [], summary } = task;
  return (
    <View style={[styles.card, { backgroundColor: palette.card }]}>
      <View style={styles.head}>
        {status === 'running' ? (
          <ActivityIndicator size="small" color={palette.primary} />
        ) : (
          <Icon
            name={status === 'done' ? 'checkmark-circle' : 'alert-circle'}
            size={16}
            tone={status === 'done' ? 'primary' : 'danger'}
          />
        )}
        <Text size="detail" weight="600" numberOfLines={1} style={styles.title}>
          {question}
        </Text>
        {elapsedMs >= SHORTEST_MS && (
          <Text size="mark" tone="sub">
            {(elapsedMs / 1000).toFixed(1)}s
          </Text>
        )}
      </View>
      {!!summary && (
        <Text size="detail" numberOfLines={6}>
          {summary}
        </Text>
      )}
      {agents.map(({ name, content }, index) => (
        <Text key={index} size="note" tone="sub" numberOfLines={2}>
          {name}：{content}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 12 },
  panel: { gap: 8, marginBottom: 6, padding: 12, borderRadius: 20 },
  cards: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  card: { gap: 4, paddingVertical: 10, paddingHorizontal: 12, borderRadius: 14 },
});
