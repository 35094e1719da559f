import { fmtDate } from '@/almanac/calendarDays';
import { numberOf, textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { latestInquiry } from '../archive/inquiries';
import type { Profile } from '../archive/profile';
import { refuse } from '../core/refuse';

/** Under the names by which the page asks for them where they can be filled in. */
const REQUIRED = { nickname: '姓名', gender: '性别', birth_time: '出生时间', birth_region: '出生地' };
const BONUS = ['avatar', 'declaration', 'occupation', 'current_region', 'height', 'weight'] as const;

type Flag = 'handDone' | 'welcomeShown' | 'handHintClosed' | 'inquiryHintClosed';
type Progress = Partial<Record<Flag, boolean>> & {
  completedAt?: string;
  remindCount?: number;
  /** A day as "YYYY-MM-DD". */
  lastRemindDate?: string;
  snoozedUntil?: number;
};

/**
 * The profile is done when its required fields are filled and the inquiry when it has a report, not when somebody
 * says so.
 */
const FLAG_OF_STEP: Record<string, Flag> = { hand: 'handDone', welcome: 'welcomeShown' };
const FLAG_OF_HINT: Record<string, Flag> = { hand: 'handHintClosed', inquiry: 'inquiryHintClosed' };
const FLAG_OF_EVENT: Record<string, Flag> = { 'scan.hand': 'handDone' };
const OTHER_NAMES = ['profile', 'profile.saved', 'inquiry', 'inquiry.done'];

export default {
  'GET /': describe,

  'PUT /'(call) {
    const { step, hint } = call.body;
    return raise(call, step === undefined ? FLAG_OF_HINT : FLAG_OF_STEP, step ?? hint);
  },

  'POST /track': (call) => raise(call, FLAG_OF_EVENT, call.body.event),

  'POST /remind'(call) {
    const { lastRemindDate, remindCount = 0 } = progressOf(call).read() ?? {};
    const today = fmtDate(new Date());
    if (describe(call).shouldRemindProfile && lastRemindDate !== today) {
      progressOf(call).merge({ lastRemindDate: today, remindCount: remindCount + 1 });
    }
    return describe(call);
  },

  /** No hours stand for the rest of the day. */
  'POST /snooze'(call) {
    const hours = numberOf(call.body.hours) ?? 0;
    const snoozedUntil = hours > 0 ? Date.now() + hours * 3600_000 : new Date().setHours(24, 0, 0, 0);
    progressOf(call).merge({ snoozedUntil });
    return describe(call);
  },

  'POST /reset'(call) {
    progressOf(call).remove();
    return describe(call);
  },
} satisfies Area;

const progressOf = ({ mine }: Call) => mine.one<Progress>('onboarding');

function raise(call: Call, flags: Record<string, Flag>, name: unknown) {
  const key = textOf(name);
  if (Object.hasOwn(flags, key)) progressOf(call).merge({ [flags[key]]: true });
  else if (!OTHER_NAMES.includes(key)) refuse(400, '没有这一步');
  const state = describe(call);
  if (state.allDone && !state.completedAt) progressOf(call).merge({ completedAt: new Date().toISOString() });
  return describe(call);
}

function describe(call: Call) {
  const told = call.mine.one<Profile>('profile').read() ?? {};
  const profile = { ...told, nickname: told.nickname || told.real_name };
  const { snoozedUntil = 0, ...progress } = progressOf(call).read() ?? {};
  const missing = Object.entries(REQUIRED)
    .filter(([key]) => !profile[key as keyof Profile])
    .map(([key, label]) => ({ key, label }));
  const bonusHit = BONUS.filter((field) => profile[field]).length;
  const filled = Object.keys(REQUIRED).length - missing.length + bonusHit;
  const profileDone = !missing.length;
  const { handDone = false } = progress;
  const inquiryDone = !!latestInquiry(call.mine);
  const snoozed = snoozedUntil > Date.now();
  return {
    welcomeShown: false,
    handHintClosed: false,
    inquiryHintClosed: false,
    completedAt: null,
    remindCount: 0,
    lastRemindDate: null,
    ...progress,
    profileDone,
    requiredDone: profileDone,
    handDone,
    inquiryDone,
    allDone: profileDone && handDone && inquiryDone,
    nextStep: !profileDone ? 'profile' : !handDone ? 'hand' : 'inquiry',
    missing,
    bonusHit,
    bonusTotal: BONUS.length,
    completeness: Math.round((100 * filled) / (Object.keys(REQUIRED).length + BONUS.length)),
    snoozed,
    shouldRemindProfile: !profileDone && !snoozed,
  };
}
