import type { ResourceSource } from '@/core/requests/resource';
import { useResource, type Resource } from '@/core/requests/useResource';

/**
 * Part of a list that the service narrows down itself. Until its answer comes, what the whole list has brought already
 * stands there, so that the page does not jump.
 */
export function useNarrowed<T>(
  part: ResourceSource<readonly T[]>,
  whole: ResourceSource<readonly T[]>,
  isMeant: (item: T) => boolean,
): Resource<readonly T[]> {
  const narrowed = useResource(part);
  const known = useResource(whole, { enabled: false }).data?.filter(isMeant);
  return { ...narrowed, data: narrowed.data ?? (known?.length ? known : undefined) };
}
