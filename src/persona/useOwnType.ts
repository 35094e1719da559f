import { memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { useResource } from '@/core/requests/useResource';

/** The type by which whoever was examined has a figure of their own, on every device. */
export function useOwnType(): string | undefined {
  const { constitution, lifeIndex } = useResource(memberRecordOf(SELF)).data ?? {};
  return lifeIndex ? constitution?.key : undefined;
}
