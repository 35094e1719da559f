/** "cancel" ends what is under way and passes everything else; "background" is work that nobody waits for. */
export type RingTaskPriority = 'cancel' | 'user' | 'background';

const RANK = { cancel: 0, user: 1, background: 2 } satisfies Record<RingTaskPriority, number>;

export interface RingTaskOptions {
  name: string;
  priority?: RingTaskPriority;
  /** Counted from the moment at which the call is made. */
  timeoutMs?: number;
  /** Whoever asks with the same key while the task waits or runs gets its result. */
  dedupeKey?: string;
}

/** What the queue is at, by names. */
export interface RingQueueSnapshot {
  running: string | null;
  /** In their order, each with its priority. */
  queued: string[];
  /** Who measures. */
  lease: string | null;
}

interface Task {
  name: string;
  priority: RingTaskPriority;
  run: () => Promise<void>;
  skip: (owner: string) => void;
}

/** A background task was left out because somebody was measuring. */
export class RingTaskSkipped extends Error {
  override name = 'RingTaskSkipped';

  constructor(task: string, owner: string) {
    super(`[ringQueue] ${task} 已跳过：${owner} 正持有独占租约`);
  }
}

/**
 * Makes the ring's calls one at a time. Whoever measures holds the lease meanwhile: background tasks are left out
 * then, so that they cannot disturb.
 */
export function createRingQueue() {
  const waiting: Task[] = [];
  let running: Task | undefined;
  const shared = new Map<string, Promise<unknown>>();
  let lease: { id: string; owner: string; end: ReturnType<typeof setTimeout> } | undefined;
  let leases = 0;
  let observe = (_task: string, _error: unknown) => {};

  function enqueue<Result>(call: () => Promise<Result>, options: RingTaskOptions): Promise<Result> {
    const { name, priority = 'user', timeoutMs = 15_000, dedupeKey } = options;
    const pending = dedupeKey && shared.get(dedupeKey);
    if (pending) return pending as Promise<Result>;

    const result = new Promise<Result>((resolve, reject) => {
      const fail = (error: unknown) => {
        reject(error);
        observe(name, error);
      };
      const tooLate = `[ringQueue] ${name} 超时未完成（${timeoutMs}ms）`;
      insert({
        name,
        priority,
        run: () => inTime(call, timeoutMs, tooLate).then(resolve, fail),
        skip: (owner) => reject(new RingTaskSkipped(name, owner)),
      });
    });
    if (dedupeKey) {
      const forget = () => shared.delete(dedupeKey);
      shared.set(dedupeKey, result);
      result.then(forget, forget);
    }
    pump();
    return result;
  }

  function insert(task: Task) {
    const next = waiting.findIndex(({ priority }) => RANK[priority] > RANK[task.priority]);
    waiting.splice(next < 0 ? waiting.length : next, 0, task);
  }

  function pump() {
    if (running) return;
    const task = waiting.shift();
    if (!task) return;
    if (lease && task.priority === 'background') {
      task.skip(lease.owner);
      return pump();
    }
    running = task;
    void task.run().finally(() => {
      running = undefined;
      pump();
    });
  }

  /** Takes the lease from whoever holds it. It ends by itself after `ms`. */
  function acquireLease(owner: string, ms: number): string {
    if (lease) {
      console.warn(`[ringQueue] ${owner} 抢占了 ${lease.owner} 的租约`);
      clearTimeout(lease.end);
    }
    const id = `lease-${++leases}`;
    const end = setTimeout(() => {
      console.warn(`[ringQueue] ${owner} 的租约超过 ${ms}ms 未释放，自动回收`);
      releaseLease(id);
    }, ms);
    lease = { id, owner, end };
    return id;
  }

  /** Does nothing when somebody else has taken the lease meanwhile. */
  function releaseLease(id: string) {
    if (lease?.id !== id) return;
    clearTimeout(lease.end);
    lease = undefined;
  }

  return {
    enqueue,
    acquireLease,
    releaseLease,
    /** Hears of every call that failed or took too long. */
    setTaskErrorObserver(observer: typeof observe) {
      observe = observer;
    },
    getSnapshot: (): RingQueueSnapshot => ({
      running: running?.name ?? null,
      queued: waiting.map(({ name, priority }) => `${name}(${priority})`),
      lease: lease?.owner ?? null,
    }),
  };
}

/** A call that takes too long goes on, but nobody waits for it any more. */
function inTime<Result>(call: () => Promise<Result>, ms: number, tooLate: string): Promise<Result> {
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => reject(new Error(tooLate)), ms);
    void call()
      .then(resolve, reject)
      .finally(() => clearTimeout(limit));
  });
}

export const ringQueue = createRingQueue();
