import { numberOf, recordsOf, textOf } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import { findStore } from '../stores/stores';
import { giveAsOwner } from './childsGrants';
import { endGrant, endOfGrant, grantsOf, isDuration, scopesFor, storeReader } from './grants';

/**
 * Takes over what the phone kept of the stores that its user had bound, and tells how many were new. It sends all of
 * them each time: what was revoked on either side stays so.
 */
export function takeOverBindings(call: Call): number {
  const { records, userId, mine, body } = call;
  let taken = 0;
  for (const binding of recordsOf(body.bindings).reverse()) {
    const storeId = textOf(binding.storeId);
    const boundAt = numberOf(binding.boundAt);
    const { duration } = binding;
    if (!storeId || !boundAt || !isDuration(duration)) continue;
    const id = `${storeId}@${boundAt}`;
    const isRevoked = binding.status === 'revoked';
    if (grantsOf(mine).find(id)) {
      if (isRevoked) endGrant(mine, id);
      continue;
    }
    // A phone whose clock is ahead grants no longer than was chosen.
    const expiresAt = endOfGrant(duration, Math.min(boundAt, Date.now()));
    const scopes = scopesFor('store', binding.scopes);
    if (isRevoked || !scopes.length || (expiresAt && expiresAt <= Date.now())) continue;
    // A store that is bound again has only its latest binding on the phone.
    for (const grant of grantsOf(mine).list()) {
      if (grant.id.startsWith(`${storeId}@`)) grantsOf(mine).patch(grant.id, { status: 'revoked' });
    }
    const store = findStore(records, storeId);
    const grant = {
      grantee_type: 'store',
      grantee_name: store?.store_name ?? textOf(binding.storeName).slice(0, 60),
      scopes,
      duration,
      expiresAt,
      source: 'store',
      reader: store && storeReader(storeId),
    } as const;
    giveAsOwner(call, userId, grant, id);
    taken += 1;
  }
  return taken;
}
