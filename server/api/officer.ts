import type { OfficerClaim, OfficerIdentity } from '@/profile/officer/officerApi';
import type { Area, Call } from '../core/area';
import type { Profile } from '../archive/profile';
import { SERVICE } from '../core/records';
import type { InviteCode } from './invite-codes';

export default {
  'GET /me': ({ mine }) => mine.one<OfficerIdentity>('officer').read(),

  'POST /claim'(call): OfficerClaim {
    const own = call.mine.one<OfficerIdentity>('officer');
    const held = own.read();
    if (held) return { ok: true, certificate: held };
    if (!isInvited(call)) return { ok: false };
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

/** Whoever registered through an invite code. */
const isInvited = ({ records, userId }: Call) =>
  records
    .of(SERVICE)
    .many<InviteCode>('invite-codes')
    .list()
    .some(({ usedBy }) => usedBy.includes(userId));
