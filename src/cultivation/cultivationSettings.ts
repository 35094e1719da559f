import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

/** The user's working patterns, in the order in which they are offered; `word` is what a task's note calls them. */
export const WORK_TYPES = zh({
  standard: { label: '标准坐班', word: '坐班' },
  flexible: { label: '弹性工作', word: '弹性' },
  shift: { label: '轮班倒班', word: '轮班' },
  freelance: { label: '自由职业', word: '自由业' },
  student: { label: '在校学生', word: '学子' },
  retired: { label: '退休休养', word: '退休' },
  custom: { label: '自定义', word: '自定义' },
} as const);
export type WorkType = keyof typeof WORK_TYPES;

/** The parts of the day that can be free, likewise. */
export const FREE_SLOTS = zh({
  morning: { label: '清晨', word: '晨起' },
  forenoon: { label: '上午', word: '上午' },
  noon: { label: '午间', word: '午间' },
  afternoon: { label: '下午', word: '下午' },
  evening: { label: '晚间', word: '晚间' },
  night: { label: '睡前', word: '睡前' },
} as const);
export type FreeSlot = keyof typeof FREE_SLOTS;

/** Hours that are offered for the beginning and the end of work. */
export const WORK_START_PRESETS = ['06:00', '07:00', '08:00', '09:00', '10:00', '11:00', '13:00', '14:00'];
export const WORK_END_PRESETS = ['16:00', '17:00', '18:00', '19:00', '20:00', '21:00', '22:00', '23:00'];

/** Times of day are written "09:00". */
export type FreeRange = { start: string; end: string };

export type WorkSchedule = {
  workType: WorkType;
  /** The pattern in the user's own words, for "custom". */
  workTypeCustom: string;
  workStart: string;
  workEnd: string;
  /** In the order chosen. */
  freeSlots: readonly FreeSlot[];
  freeRanges: readonly FreeRange[];
};

export type CultivationSettings = WorkSchedule & {
  weekStart: 'sunday' | 'monday' | 'saturday';
  /** By whose clock days begin and reminders ring; as long as nobody has chosen one, by the device's. */
  timezone?: string;
  showCrossMonth: boolean;
  showWeekNumber: boolean;
  /** The almanac's line of what suits the day. */
  showHuangli: boolean;
  altCalendar: 'chinese' | 'islamic' | 'hebrew' | 'persian' | 'indian' | 'buddhist';
  remindSchedule: boolean;
  remindFestival: boolean;
  remindPlan: boolean;
};

/** How the calendar looks and when it reminds, before anybody has chosen. */
export const DEFAULT_SETTINGS: Omit<CultivationSettings, keyof WorkSchedule> = {
  weekStart: 'sunday',
  showCrossMonth: true,
  showWeekNumber: false,
  showHuangli: true,
  altCalendar: 'chinese',
  remindSchedule: true,
  remindFestival: true,
  remindPlan: true,
};

/** Languages whose calendars begin with Sunday; elsewhere a week begins on Monday. */
const SUNDAY_FIRST = ['zh', 'en', 'ja', 'ko', 'hi', 'th', 'id', 'ar'];

export const usualWeekStart = (language: string): CultivationSettings['weekStart'] =>
  SUNDAY_FIRST.includes(language.split('-')[0]) ? 'sunday' : 'monday';

/** What holds until the server's settings are laid over it. */
export const CULTIVATION_SETTINGS_DEFAULTS: CultivationSettings = {
  ...DEFAULT_SETTINGS,
  workType: 'standard',
  workTypeCustom: '',
  workStart: '09:00',
  workEnd: '18:00',
  freeSlots: ['evening'],
  freeRanges: [],
};

/** Where the device keeps how the input bar behaves: "auto" folds it while the tasks scroll, else it stays. */
export const INPUT_BAR_MODE_KEY = 'cult_input_bar_mode';

/** What the working pattern is called. The server may name one that this version does not know. */
export function workTypeLabel({ workType, workTypeCustom }: WorkSchedule): string {
  if (workType === 'custom') return workTypeCustom.trim() || WORK_TYPES.custom.label;
  return rowOf(WORK_TYPES, workType)?.label ?? WORK_TYPES.standard.label;
}

/** Why a task suits someone, in two words: the constitution and the way the day runs, as far as they are known. */
export function computeAdaptNote(
  constitution: string | undefined,
  settings: Partial<WorkSchedule>,
  t: (text: string) => string,
): string {
  const { workType, workTypeCustom = '', freeSlots = [] } = settings;
  const name = constitution?.trim().replace(/形人$/, '');
  const work = (workType === 'custom' && workTypeCustom.trim()) || (rowOf(WORK_TYPES, workType)?.word ?? '');
  const free = rowOf(FREE_SLOTS, freeSlots[0])?.word ?? '';
  const day = work && free ? tpl(t, '{work}{free}', { work: t(work), free: t(free) }) : t(work || free);
  const grounds = [name && tpl(t, '{name}体质', { name: t(name) }), day].filter((ground) => !!ground);
  return apart(t, grounds as string[], '+') || t('日常养生');
}

const rowOf = <T>(table: Readonly<Record<string, T>>, key = ''): T | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;
