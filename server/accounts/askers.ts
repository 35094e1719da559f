import { presentInstallation, presentNetwork } from '../core/caller';
import type { RecordStore } from '../core/records';
import { devicesIn } from '../safety/loginDevices';
import { safetyOf } from '../safety/safetyRecords';
import type { Account } from '../core/accounts';

/**
 * For whom a try to get into an account counts. A device that has been in it counts for itself, so that nobody can lock it
 * out; strangers count by their network, since they can call themselves what they like and have as many
 * accounts.
 */
export function askerFor(
  records: RecordStore,
  account: Account | undefined,
): { id: string; isKnown: boolean } {
  const here = presentInstallation();
  const isKnown =
    !!here &&
    !!account &&
    devicesIn(safetyOf(records, account.id))
      .list()
      .some(({ installation }) => installation === here);
  return { id: isKnown ? here : presentNetwork(), isKnown };
}
