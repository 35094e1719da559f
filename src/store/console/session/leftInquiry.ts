import { takeTurns } from '@/core/storage/takeTurns';
import { largeKv } from '@/store/customers/archive/largeKv';

import { deletePhotos } from './photoRemoval';
import { takenPhotos, type InquiryState, type InquiryStore } from './inquiryState';

const KEY = 'cl_viroza_left_session_v1';
/** Photos and answers tell of a customer as they are now. */
const LASTS_MS = 3_600_000;

const GATHERED = ['findings', 'unread', 'answers', 'round', 'covered', 'pending', 'confidence'] as const;

/** What a session had gathered when the app was closed or the mirror lost its power. */
export type LeftInquiry = Pick<InquiryState, (typeof GATHERED)[number]>;

type Stored = { customerId: string; at: number; gathered: LeftInquiry };

const inTurn = takeTurns();
function write(stored: Stored | null) {
  endAfter(stored ? LASTS_MS : undefined);
  inTurn(() => largeKv.set(KEY, JSON.stringify(stored))).catch((error) =>
    console.warn('[mirror] 这一轮的进度没能存到本机', error),
  );
}

let end: ReturnType<typeof setTimeout> | undefined;
function endAfter(ms: number | undefined) {
  clearTimeout(end);
  end = ms === undefined ? undefined : setTimeout(() => void dropGathered(), ms);
}

/** After a start: what was left then leaves the mirror in its time too, whether its customer returns or not. */
export async function endLeftInTime(): Promise<void> {
  const stored = await read();
  if (stored && !end) endAfter(Math.max(0, stored.at + LASTS_MS - Date.now()));
}

/**
 * Keeps what the session gathers until it has a result. Who gives it up drops that; who only stops looking after it, by
 * the function that this returns, leaves it for the customer's return.
 */
export function keepGathered({
  customer,
  state,
}: {
  customer: { id: string };
  state: InquiryStore;
}): () => void {
  return state.subscribe((now, before) => {
    // The photos are those of the report.
    if (now.phase === 'done') write(null);
    else if (GATHERED.some((part) => now[part] !== before[part])) {
      const gathered = Object.fromEntries(GATHERED.map((part) => [part, now[part]])) as LeftInquiry;
      write({ customerId: customer.id, at: Date.now(), gathered });
    }
  });
}

/** Nobody goes on with it: its photos leave the service, too. */
export async function dropGathered(): Promise<void> {
  // What is still being written holds the latest photo.
  const stored = await inTurn(read);
  if (!stored) return;
  write(null);
  await deletePhotos(stored.gathered.findings.flatMap(({ imageKey }) => imageKey ?? []));
}

/** Null when nothing is left of this customer's session, or only what is too old. */
export async function findLeftInquiry(customerId: string): Promise<LeftInquiry | null> {
  const stored = await readOf(customerId);
  if (!stored || Date.now() - stored.at >= LASTS_MS) return null;
  const { gathered } = stored;
  return takenPhotos(gathered).length > 0 || gathered.answers.length > 0 ? gathered : null;
}

export async function forgetLeftInquiry(customerId: string): Promise<void> {
  if (await readOf(customerId)) write(null);
}

async function readOf(customerId: string): Promise<Stored | null> {
  const stored = await read();
  return stored?.customerId === customerId ? stored : null;
}

async function read(): Promise<Stored | null> {
  try {
    return JSON.parse((await largeKv.get(KEY)) ?? 'null');
  } catch {
    // The customer begins anew, as if nothing had been left.
    return null;
  }
}
