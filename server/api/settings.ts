/*
 * Keeps a user's preferences and verifies real names. A verification passes the attempt limit, the
 * check of form and the search for another account with the same card, and only then is it stored,
 * with a masked name and number.
 */
import type { UserPrefs } from '@/core/preferences/userPrefs';
import { textOf } from '@/core/requests/replyFields';
import type { RealNameStatus } from '@/settings/realname/realNameApi';
import { countAttempts } from '../accounts/attempts';
import { isIdCard, maskedIdCard, traceOfIdCard, verifiedCards } from '../accounts/idCards';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { tellingOfOpening } from '../people/childsRelatives';

/**
 * Five tries, forgotten after 3,600,000 ms, which is one hour, as the message to the user says.
 */
const attempts = countAttempts({ most: 5, forgetAfterMs: 3600_000 });

export default {
  'GET /preferences': ({ mine }) => mine.one<UserPrefs>('preferences').read() ?? {},
  'PUT /preferences': (call) =>
    tellingOfOpening(call, () => call.mine.one<UserPrefs>('preferences').merge(call.body)),

  'GET /realname': ({ mine }) => mine.one<RealNameStatus>('real-name').read() ?? { verified: false },

  /** The number itself is not kept. */
  'POST /realname'({ mine, records, userId, body }): RealNameStatus {
    const own = mine.one<RealNameStatus>('real-name');
    const known = own.read();
    if (known?.verified) return known;
    // A user already verified has returned above and spends no attempt. A malformed or taken
    // number does spend one, because giveBack comes after both checks.
    if (!attempts.take(userId)) refuse(429, '尝试次数过多，请一小时后再试');
    const [name, number] = [textOf(body.realName).trim(), textOf(body.idCard).trim().toUpperCase()];
    if (!/^[\p{L}·.\s]{2,20}$/u.test(name) || !isIdCard(number)) {
      refuse(400, '姓名或身份证号不正确，请核对后重试');
    }
    const verified = verifiedCards(records);
    const trace = traceOfIdCard(records, number);
    const holder = verified.find(trace)?.userId;
    if (holder && holder !== userId) refuse(409, '该身份证号已在其他账号完成认证');
    attempts.giveBack(userId);
    verified.put({ userId }, { id: trace });
    // The first character stays and each further one becomes a star: 王小明 is kept as 王**.
    const status = {
      verified: true,
      realName: `${name[0]}${'*'.repeat(name.length - 1)}`,
      idCard: maskedIdCard(number),
      verifiedAt: new Date().toISOString(),
    };
    own.write(status);
    return status;
  },
} satisfies Area;
