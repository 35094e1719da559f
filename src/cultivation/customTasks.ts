import { callServer } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';

/** A task that is added to the calendar of practice. One of the same name is the same task. */
export type CustomTaskInput = {
  taskName: string;
  taskBrief?: string;
  taskType?: string;
  /** In words; the calendar reads the hour from them. */
  practiceTime?: string;
  effectLabel?: string;
  steps?: readonly string[];
  materials?: string;
  principle?: string;
  taboo?: string;
};

/** Leaves tasks of the same name as they are, rewrites them, or first removes all that came from conversations. */
export type PlanAddMode = 'append' | 'update' | 'replace';

export type AddCustomTasksRequest = {
  tasks: readonly CustomTaskInput[];
  /** Where they come from: the text that they were found in, or a title. */
  sourceExcerpt: string;
  mode?: PlanAddMode;
};

export type AddedTasks = { added: number; updated: number; removed: number };

export async function addCustomTasks(request: AddCustomTasksRequest): Promise<AddedTasks> {
  const reply = await callServer<Partial<AddedTasks> | null>('/cultivation/custom-tasks', { body: request });
  void markStale(['cultivation']);
  return { added: 0, updated: 0, removed: 0, ...reply };
}

/** Has the server find the tasks in a text. */
export async function extractTasks(text: string): Promise<readonly CustomTaskInput[]> {
  const reply = await callServer<{ tasks?: readonly CustomTaskInput[] } | null>(
    '/cultivation/custom-tasks/extract',
    { body: { text } },
  );
  return reply?.tasks ?? [];
}

/** The names of the tasks that are in the calendar. */
export async function fetchCustomTaskNames(): Promise<readonly string[]> {
  const reply = await callServer<{ tasks?: readonly { task_name?: unknown }[] } | null>(
    '/cultivation/custom-tasks',
  );
  return (reply?.tasks ?? []).map(({ task_name: name }) => String(name ?? '')).filter(Boolean);
}
