import { textOf } from '@/core/requests/replyFields';
import type { OfficerClaim, OfficerIdentity } from '@/profile/officer/officerApi';
import { countAttempts } from '../accounts/attempts';
import type { InviteCode } from '../accounts/inviteCodes';
import type { Area, Call } from '../core/area';
import type { Profile } from '../archive/profile';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';

const attempts = countAttempts({ most: 10, forgetAfterMs: 3600_000 });

export const officerCodes = ({ records }: Pick<Call, 'records'>) =>
  records.of(SERVICE).many<InviteCode>('officer-codes');

export default {
  'GET /me': ({ mine }) => mine.one<OfficerIdentity>('officer').read(),

  'POST /claim'(call): OfficerClaim {
    const own = call.mine.one<OfficerIdentity>('officer');
    const held = own.read();
    if (held) return { ok: true, certificate: held };
    const code = textOf(call.body.code).trim().toUpperCase();
    if (!(code ? takePlace(call, code) : isInvited(call))) return { ok: false };
    const { nickname, chenglan_id } = call.mine.one<Profile>('profile').read() ?? {};
    const certificate: OfficerIdentity = {
      certNo: `CL-${call.userId.slice(0, 8).toUpperCase()}`,
      grantedAt: new Date().toISOString(),
      holder: nickname,
      chenglanId: chenglan_id,
    };
    own.write(certificate);
    return { ok: true, certificate };
  },
} satisfies Area;

function takePlace(call: Call, code: string): boolean {
  const { userId } = call;
  if (!attempts.take(userId)) refuse(429, '尝试次数过多，请一小时后再试');
  const codes = officerCodes(call);
  const { places = 0, usedBy = [] } = codes.find(code) ?? {};
  if (usedBy.length >= places) return false;
  attempts.giveBack(userId);
  codes.patch(code, { usedBy: [...usedBy, userId] });
  return true;
}

/** Whoever registered through an invite code. */
const isInvited = ({ records, userId }: Call) =>
  records
    .of(SERVICE)
    .many<InviteCode>('invite-codes')
    .list()
    .some(({ usedBy }) => usedBy.includes(userId));
