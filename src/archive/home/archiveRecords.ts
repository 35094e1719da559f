import { ARCHIVE_FAMILY, ARCHIVE_OVERVIEW } from '@/core/profiles/lifeRecords';
import { useResource } from '@/core/requests/useResource';

/** The user and their family. */
export function useArchiveFamily() {
  const overview = useResource(ARCHIVE_OVERVIEW);
  const family = useResource(ARCHIVE_FAMILY);
  const members = family.data?.members ?? [];
  return {
    gender: overview.data?.profile?.gender,
    /** The user first, the others as the service has them. */
    members: [...members.filter(({ isSelf }) => isSelf), ...members.filter(({ isSelf }) => !isSelf)],
    reload: () => Promise.all([overview.reload(), family.reload()]),
  };
}
