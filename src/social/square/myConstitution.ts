import { callServer } from '@/core/requests/callServer';
import { openResource, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { personalKv } from '@/core/storage/personalKv';

const KEY = 'zoderer.myConstitution.v1';

const KEPT = openResource(['my-constitution', 'kept'], () => personalKv.get(KEY).catch(() => null));

const CURRENT = ownResource(['my-constitution'], async () => {
  const result = await callServer<{ constitution?: string } | null>('/life-archive/temperament');
  const label = result?.constitution || null;
  if (label) await personalKv.set(KEY, label);
  return label;
});

/** The user's constitution in a word: as the device knows it, until the service has told it. */
export function useMyConstitution(): string | null {
  const kept = useResource(KEPT);
  const current = useResource(CURRENT);
  return current.data ?? kept.data ?? null;
}
