import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

/** The user's records, for cards that tell a guest why they are empty. */
export const signedIn = (call: Call, otherwise: string): OwnRecords =>
  call.header('x-session') ? call.mine : refuse(401, otherwise);
