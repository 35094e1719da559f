import { SERVICE, type RecordStore } from '../core/records';

/** Kept under the code itself. */
export type InviteCode = {
  /** How many accounts it may register. */
  places: number;
  releaseAt?: string;
  /** The ids of the users who took a place. */
  usedBy: string[];
};

const PLACES = 10;

export const inviteCodes = ({ records }: { records: RecordStore }) =>
  records.of(SERVICE).many<InviteCode>('invite-codes');

/** Makes a code. Returns how many it lets sign up. */
export function invite(records: RecordStore, code: string): number {
  // The app leaves out whatever else is typed.
  if (!/^[\p{L}\d]{4,20}$/u.test(code))
    throw new Error('A code has 4 to 20 letters, and nothing between them.');
  const codes = inviteCodes({ records });
  if (codes.find(code)) throw new Error(`${code} has been given out before: choose another one.`);
  codes.put({ places: PLACES, usedBy: [] }, { id: code });
  return PLACES;
}
