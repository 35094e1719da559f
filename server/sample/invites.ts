/*
 * Stores three invite codes and the user's blessing code in the service's records, each under the
 * code itself as id.
 */
import type { BlessingCode } from '../points/inviter';
import type { InviteCode } from '../accounts/inviteCodes';
import { SERVICE } from '../core/records';
import type { Sample } from '../household/household';

const DAY_MS = 24 * 3600 * 1000;

/** One that works, one that will, one that did. */
const CODES: Record<string, () => InviteCode> = {
  澄岚问道: () => ({ places: 10, usedBy: [] }),
  岁岁平安: () => ({ places: 10, usedBy: [], releaseAt: new Date(Date.now() + 30 * DAY_MS).toISOString() }),
  春暖花开: () => ({ places: 10, usedBy: Array.from({ length: 10 }, (_, place) => `earlier-${place}`) }),
};

const fill: Sample = ({ records, userId }) => {
  const service = records.of(SERVICE);
  for (const [id, make] of Object.entries(CODES))
    service.many<InviteCode>('invite-codes').put(make(), { id });
  service.many<BlessingCode>('blessing-codes').put({ userId }, { id: 'ZHIXIA88' });
};

export default fill;
