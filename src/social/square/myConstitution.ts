import { callServer, type CallOptions } from '@/core/requests/callServer';
import { openResource, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { personalKv } from '@/core/storage/personalKv';

const KEY = 'zoderer.myConstitution.v1';

/** As the device knows it. */
export const keptConstitution = () => personalKv.get(KEY).catch(() => null);

/** As the service tells it now; the device keeps it. */
export async function loadMyConstitution(options?: CallOptions): Promise<string | null> {
  const result = await callServer<{ constitution?: string } | null>('/life-archive/temperament', options);
  const label = result?.constitution || null;
  if (label) await personalKv.set(KEY, label);
  return label;
}

const KEPT = openResource(['my-constitution', 'kept'], keptConstitution);
const CURRENT = ownResource(['my-constitution'], () => loadMyConstitution());

/** The user's constitution in a word: as the device knows it, until the service has told it. */
export function useMyConstitution(): string | null {
  const kept = useResource(KEPT);
  const current = useResource(CURRENT);
  return current.data ?? kept.data ?? null;
}
