import { randomInt } from 'node:crypto';
import { parseBirthText } from '@/almanac/birthText';
import { fmtDate, localDateTime } from '@/almanac/calendarDays';
import { fieldsOf, numberOf, recordsOf, textOf } from '@/core/requests/replyFields';
import { bornTypeOf } from '../archive/bornType';
import { currentType } from '../archive/constitution';
import { codeOf, typeOfCode, yinyangOf } from '../archive/officialPairs';
import { personaOf } from '../reckoning/persona';
import type { Profile } from '../archive/profile';
import { sayOfTypes } from '../archive/temperaments/sayOfTypes';
import type { Area, Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { sharedLinks } from '../core/sharedLinks';
import { matchOf } from '../reckoning/comparePair';

/** One side of a match, as both are shown it. */
type Snapshot = {
  element: string;
  code: string;
  title: string;
  yinyang?: string;
  source?: string;
  /** The characters of the birth chart. */
  bazi?: string;
  energy?: { element: string; value: number; color: string }[];
};

/** Somebody's temperament, to be compared with a friend's. It is kept under the code that the friend is sent. */
export type MatchSession = {
  /** Missing for an invitation by a guest. */
  userId?: string;
  snapshot: Snapshot;
  partner?: { name: string; snapshot: Snapshot };
};

/** Without the letters and digits that people take for one another. */
const SIGNS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';
const LENGTH = 8;
const LONGEST_NAME = 20;
const FIRST_YEAR = 1920;

const sessionsOf = ({ records }: Pick<Call, 'records'>) =>
  sharedLinks<MatchSession>(records, 'match-sessions');

const sessionOf = (call: Call) => sessionsOf(call).find(call.params.code) ?? refuse(404, '配对邀请不存在');

const creatorOf = ({ records }: Call, { userId }: MatchSession) =>
  (userId && records.of(userId).one<Profile>('profile').read()?.nickname) || '澄岚道友';

/** How the two go together, in the language of whoever reads it. */
const resultFor = (call: Call, { snapshot }: MatchSession, partner: Snapshot) =>
  matchOf(typeOfCode(snapshot.code)!, typeOfCode(partner.code)!, sayOfTypes(call));

/** What others are shown: nothing but these fields, in their usual length. */
function snapshotIn(value: unknown): Snapshot {
  const { code, title, yinyang, source, energy } = fieldsOf(value);
  const type = typeOfCode(textOf(code)) ?? refuse(400, '缺少气质信息');
  return {
    element: type.element,
    code: codeOf(type),
    title: textOf(title).slice(0, LONGEST_NAME) || personaOf(type).title || type.name,
    yinyang: textOf(yinyang).slice(0, LONGEST_NAME) || undefined,
    source: source === 'innate' ? 'innate' : 'constitution',
    ...(Array.isArray(energy) && {
      energy: recordsOf(energy)
        .slice(0, 5)
        .map((one) => ({
          element: textOf(one.element).slice(0, 1),
          value: numberOf(one.value) ?? 0,
          color: textOf(one.color).slice(0, 7),
        })),
    }),
  };
}

/** The moment of a birth that was typed in; a day such as the 30th of February is none. */
function birthIn(value: unknown) {
  const [year, month, day, hour] = ['year', 'month', 'day', 'hour'].map((key) =>
    numberOf(fieldsOf(value)[key]),
  );
  const moment = localDateTime({ year: year ?? 0, month: month ?? 0, day: day ?? 0 }, hour ?? 12);
  const isPossible = moment && (year ?? 0) >= FIRST_YEAR && moment.getTime() <= Date.now();
  return isPossible ? { moment, hasHour: hour !== null } : refuse(400, '这一天不存在，请检查出生日期');
}

/** Of a friend who is signed in and was born on that day: the type that all their own pages show. */
function typeOfToday(own: OwnRecords, born: Date) {
  const birth = parseBirthText(own.one<Profile>('profile').read()?.birth_time ?? '');
  return birth && fmtDate(new Date(birth.iso)) === fmtDate(born) ? currentType(own) : undefined;
}

export default {
  'POST /sessions'(call) {
    const code = Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]).join('');
    const userId = call.header('x-session') ? call.userId : undefined;
    sessionsOf(call).put({ userId, snapshot: snapshotIn(call.body.snapshot) }, code);
    return { code };
  },

  /** Anybody who was sent the code may read it. */
  'GET /sessions/:code'(call) {
    const session = sessionOf(call);
    const { snapshot, partner } = session;
    return {
      status: partner ? 'matched' : 'waiting',
      creator_name: creatorOf(call, session),
      creator_snapshot: snapshot,
      ...(partner && {
        partner_name: partner.name,
        partner_snapshot: partner.snapshot,
        result: resultFor(call, session, partner.snapshot),
      }),
    };
  },

  'POST /sessions/:code/join'(call) {
    const session = sessionOf(call);
    if (session.partner) refuse(409, '这份邀请已经完成配对');
    const name = textOf(call.body.name).trim().slice(0, LONGEST_NAME) || refuse(400, '请填写您的称呼');
    const { moment, hasHour } = birthIn(call.body.birth);
    const { type: born, bazi } = bornTypeOf(moment, { hasHour });
    const current = session.snapshot.source === 'innate' ? undefined : typeOfToday(call.own, moment);
    const type = current ?? born;
    const snapshot: Snapshot = {
      element: type.element,
      code: codeOf(type),
      title: personaOf(type).title ?? type.name,
      yinyang: yinyangOf(type),
      source: current ? 'constitution' : 'innate',
      bazi,
    };
    sessionsOf(call).patch(session.id, { partner: { name, snapshot } });
    return {
      creatorName: creatorOf(call, session),
      creatorSnapshot: session.snapshot,
      partnerSnapshot: snapshot,
      result: resultFor(call, session, snapshot),
    };
  },
} satisfies Area;
