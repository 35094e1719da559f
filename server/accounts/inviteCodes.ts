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

/** Makes a code, or gives it as many places again. Returns how many are free. */
export function invite(records: RecordStore, code: string): number {
  // The app leaves out whatever else is typed.
  if (!/^[\p{L}\d]{4,20}$/u.test(code))
    throw new Error('A code has 4 to 20 letters, and nothing between them.');
  const codes = inviteCodes({ records });
  const { places = 0, usedBy = [] } = codes.find(code) ?? {};
  codes.put({ places: places + PLACES, usedBy }, { id: code });
  return places + PLACES - usedBy.length;
}
