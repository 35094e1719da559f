import { randomInt } from 'node:crypto';
import type { Area } from '../core/area';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';

/** Somebody's temperament, to be compared with a friend's. It is kept under the code that the friend is sent. */
export type MatchSession = { userId: string; snapshot: Record<string, unknown> };

/** Without the letters and digits that people take for one another. */
const SIGNS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';
const LENGTH = 8;

export default {
  'POST /sessions'({ userId, records, body: { snapshot } }) {
    if (!snapshot || typeof snapshot !== 'object') return refuse(400, '缺少气质信息');
    const code = Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]).join('');
    const sessions = records.of(SERVICE).many<MatchSession>('match-sessions');
    sessions.put({ userId, snapshot: snapshot as MatchSession['snapshot'] }, { id: code });
    return { code };
  },
} satisfies Area;
