import { textOf } from '@/core/requests/replyFields';
import { inviteCodes } from '../accounts/inviteCodes';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { bindInviter, inviterBy } from '../points/inviter';
import { inTransaction } from '../tables/inTransaction';

export default {
  /** Asked before there is an account, so without a session. */
  'POST /verify'(call) {
    const code = inviteCodes(call).find(textOf(call.body.code));
    // Whoever was invited by a member has that member's blessing alone.
    if (!code)
      return inviterBy(call, textOf(call.body.code))
        ? { valid: true }
        : { valid: false, reason: 'NOT_FOUND' };
    const { releaseAt, places, usedBy } = code;
    if (releaseAt && Date.parse(releaseAt) > Date.now())
      return { valid: false, reason: 'NOT_RELEASED', releaseAt };
    const remaining = places - usedBy.length;
    return remaining > 0 ? { valid: true, remaining } : { valid: false, reason: 'USED_UP' };
  },

  'POST /redeem'(call) {
    const codes = inviteCodes(call);
    const code = codes.find(textOf(call.body.code));
    if (!code) {
      inTransaction(call.db, () => bindInviter(call, textOf(call.body.code)));
      return { ok: true };
    }
    const { id, places, usedBy, releaseAt } = code;
    // The app asks again when it did not hear the answer.
    if (usedBy.includes(call.userId)) return { ok: true };
    if (releaseAt && Date.parse(releaseAt) > Date.now()) refuse(409, '邀请码尚未到发放时间');
    if (usedBy.length >= places) refuse(409, '该邀请码的注册名额已用完');
    codes.patch(id, { usedBy: [...usedBy, call.userId] });
    return { ok: true };
  },
} satisfies Area;
