import type { Call } from '../area';
import type { OwnRecords } from '../records';
import { refuse } from '../refuse';

/** The user's records, for cards that tell a guest why they are empty. */
export const signedIn = (call: Call, otherwise: string): OwnRecords =>
  call.header('x-session') ? call.mine : refuse(401, otherwise);
