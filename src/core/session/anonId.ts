import { kv } from '@/core/storage/kv';
import { randomUuid } from '@/core/storage/randomUuid';

const ANON_ID_KEY = 'chenglan_anon_id';

let anonId: Promise<string> | undefined;

/** Names this installation, whoever is signed in. */
export const getAnonId = (): Promise<string> => (anonId ??= readOrMakeAnonId());

/** The service knows nothing of whoever asks next. */
export function renewAnonId() {
  anonId = kv.remove(ANON_ID_KEY).then(readOrMakeAnonId, () => randomUuid());
}

async function readOrMakeAnonId(): Promise<string> {
  const fresh = randomUuid();
  try {
    const stored = await kv.get(ANON_ID_KEY);
    if (stored && /^[a-z0-9-]{8,64}$/i.test(stored)) return stored;
    await kv.set(ANON_ID_KEY, fresh);
  } catch {
    // Without a store the id serves until the app ends.
  }
  return fresh;
}
