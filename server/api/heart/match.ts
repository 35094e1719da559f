import { parseBirthText } from '@/almanac/birthText';
import { dayNumberOf } from '@/almanac/calendarDays';
import { textOf } from '@/core/requests/replyFields';
import { constitutionLabel } from '../../archive/constitution';
import type { Profile } from '../../archive/profile';
import type { Area, Call } from '../../core/area';
import { SERVICE } from '../../core/records';
import { refuse } from '../../core/refuse';
import { heartBlocked } from '../../people/heartBlocked';
import { takeReport } from '../../tables/reports';
import { sendNotice } from '../../tables/feedMessages';

const TAPS_A_DAY = 3;
const ADULT_AT = 18;
const WAITING_SECONDS = 60;

type Tap = { userId: string };
type Match = {
  users: [string, string];
  reasons: string[];
  accepted: string[];
  /** Whoever tapped first has left the call by then, and learns of it by the next tap. */
  untoldTo?: string;
};

const tapsOf = ({ records }: Call) => records.of(SERVICE).many<Tap>('heart-taps');
const matchesOf = ({ records }: Call) => records.of(SERVICE).many<Match>('heart-matches');

export default {
  'POST /tap'(call) {
    const { userId, mine } = call;
    const [untold] = matchesOf(call).list({ with: { untoldTo: userId }, limit: 1 });
    if (untold) {
      matchesOf(call).patch(untold.id, { untoldTo: undefined });
      return { matched: true, matchId: untold.id };
    }
    refuseWhoMayNot(call);
    mine.many('heart-taps').put({});

    const taps = tapsOf(call);
    // A tap that comes again keeps its place in the pool, with its new time.
    const after = new Date(Date.now() - WAITING_SECONDS * 1000).toISOString();
    const other = taps
      .list({ sortedBy: 'updated_at', oldestFirst: true, after })
      .find((tap) => tap.userId !== userId && mayMeet(call, tap.userId));
    if (!other) {
      // The later tap counts: one is in the pool only once.
      taps.put({ userId }, { id: userId });
      return { matched: false, ttlSeconds: WAITING_SECONDS };
    }
    taps.remove(other.id);
    const users: Match['users'] = [other.userId, userId];
    const match = matchesOf(call).put({
      users,
      reasons: reasonsFor(call, users),
      accepted: [],
      untoldTo: other.userId,
    });
    return { matched: true, matchId: match.id };
  },

  'GET /result/:id'(call) {
    const { id, reasons, accepted } = matchAsked(call, call.params.id);
    return {
      matchId: id,
      reasons,
      myAccepted: accepted.includes(call.userId),
      bothAccepted: accepted.length === 2,
    };
  },

  /** Once both want to, they find each other among their conversations. */
  'POST /accept'(call) {
    const { userId, db } = call;
    const match = matchAsked(call, textOf(call.body.matchId));
    if (match.accepted.includes(userId)) return;
    const accepted = [...match.accepted, userId];
    matchesOf(call).patch(match.id, { accepted });
    if (accepted.length < 2) return;
    const [from, to] = match.users;
    sendNotice(db, { from, to, text: '你们在同频广场相遇，双方都愿意聊聊。打个招呼吧。' });
  },

  'POST /report'(call) {
    const match = matchAsked(call, textOf(call.body.matchId));
    const other = match.users.find((id) => id !== call.userId)!;
    const reason = textOf(call.body.reason);
    takeReport(call.db, { by: call.userId, type: 'user', id: other, reason });
    heartBlocked(call.records).put({ reason: reason.slice(0, 200) }, { id: other });
    matchesOf(call).remove(match.id);
  },
} satisfies Area;

/** The app knows these words and says what they mean. */
function refuseWhoMayNot(call: Call) {
  const { userId, mine } = call;
  if (heartBlocked(call.records).find(userId)) refuse(403, 'blocked');
  const birth = parseBirthText(mine.one<Profile>('profile').read()?.birth_time ?? '');
  if (!birth) return refuse(403, 'need_birth');
  const comesOfAge = new Date(birth.iso);
  comesOfAge.setFullYear(comesOfAge.getFullYear() + ADULT_AT);
  const today = dayNumberOf(new Date());
  if (dayNumberOf(comesOfAge) > today) refuse(403, 'minor_blocked');
  const taps = mine.many('heart-taps').list({ limit: TAPS_A_DAY });
  const todays = taps.filter(({ created_at }) => dayNumberOf(new Date(created_at)) === today);
  if (todays.length >= TAPS_A_DAY) refuse(429, 'daily_limit');
}

/** Nobody meets somebody there of whom they want to hear no more. */
const mayMeet = ({ people, userId }: Call, other: string) =>
  people.isSeen({ from: userId, to: other }) && people.isSeen({ from: other, to: userId });

function matchAsked(call: Call, id: string) {
  const match = matchesOf(call).get(id);
  return match.users.includes(call.userId) ? match : refuse(404, '没有找到这条记录');
}

/** Nothing here tells what a heart did. */
function reasonsFor({ records }: Call, users: Match['users']): string[] {
  const [one, other] = users.map((id) => constitutionLabel(records.of(id)));
  const reasons = ['你们在同一分钟里点了「此刻心动」'];
  if (one && one === other) reasons.push(`你们同是${one}，同气相求`);
  return reasons;
}
