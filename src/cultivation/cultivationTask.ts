/** A labelled paragraph. One with a `fullText` shows that when it is opened. */
export type TaskSection = { label: string; value: string; fullText?: string };

/** What every opened task tells: when, why, what to beware of, where to read on. */
export type TaskStandard = { practiceTime: string; related: string; taboo: string; extended: string };

/** The figures of a practice by name: a meal, a breath, a form. Makers of plans may add keys that nobody knows yet. */
export type TaskDetail = Readonly<Record<string, unknown>>;

/** Which drawing shows a practice; the summary, which stands for all unknown types, brings its own figures. */
export type TaskVizSpec = {
  type?: string;
  title?: string;
  primary?: { label?: string; value?: string | number; unit?: string };
  series?: readonly { label?: string; value?: string | number; unit?: string }[];
};

/** One practice of a day, as the server sends it. Only `id` is certain. */
export type CultivationTask = {
  /** A check-in names its task by this. */
  id: string | number;
  /** The user added it and may remove it, by its `dbId`. */
  custom?: boolean;
  /** It stands on every day from now on. */
  isDaily?: boolean;
  dbId?: string | number;

  /** One of `TASK_TYPE_DEFAULTS` or any other word. */
  taskType?: string;
  taskName?: string;
  taskBrief?: string;

  /** In words: a clock time, a meal or a part of the day. */
  practiceTime?: string;
  startHour?: number;
  /** Its double-hour, and that one's meridian and clock range. */
  shichen?: string;
  meridian?: string;
  timeRange?: string;
  meridianDesc?: string;
  durationMin?: number;

  /** Why it suits this person today. */
  adaptNote?: string;
  sections?: readonly TaskSection[];
  standard?: Partial<TaskStandard>;

  /** The fine classification that a check-in repeats. */
  subType?: string;
  microType?: string;

  steps?: readonly string[];
  materials?: string;
  principle?: string;
  taboo?: string;
  intensity?: number | string;
  effect?: { label?: string; progress?: number };

  /** How the practice is drawn, and the figures for it. */
  viz?: TaskVizSpec;
  detail?: TaskDetail;
};

/** A task that can be shown: what its card reads is there. */
export type DayTask = CultivationTask & {
  timeRange: string;
  sections: readonly TaskSection[];
  standard: TaskStandard;
};
