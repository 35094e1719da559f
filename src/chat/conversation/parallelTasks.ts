import { callServer, reasonOf } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';

import type { Conversation, ParallelTask } from './conversation';
import { nextMsgId } from './messageIds';

const MOST_TASKS = 6;

type Findings = Pick<ParallelTask, 'summary' | 'agents' | 'elapsedMs'>;

export async function startParallelTask(
  conversation: Conversation,
  question: string,
  imageUrls: readonly string[],
): Promise<void> {
  const id = nextMsgId('parallel');
  conversation.setState(({ tasks }) => ({
    tasks: [...tasks, { id, question, status: 'running' as const }].slice(-MOST_TASKS),
  }));
  const end = (outcome: Findings & Pick<ParallelTask, 'status'>) =>
    conversation.setState(({ tasks }) => ({
      tasks: tasks.map((task) => (task.id === id ? { ...task, ...outcome } : task)),
    }));
  try {
    const found = await callServer<Findings | null>('/chat/parallel', { body: { question, imageUrls } });
    end({ ...found, status: 'done' });
  } catch (error) {
    end({ status: 'error', summary: reasonOf(error, tg('并行分析失败')) });
  }
}
