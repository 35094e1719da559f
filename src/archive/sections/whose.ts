import { createContext, use } from 'react';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath, Screens } from '@/core/navigation/screens';

import { useSection } from './useSection';

type Whose = { memberId: string; isSelf: boolean; name: string };

/** Whose archive the tabs show. */
export const ArchiveOwner = createContext<Whose>({ memberId: 'self', isSelf: true, name: '' });

export const useArchiveOwner = () => use(ArchiveOwner);

/** A section of whoever is shown: a relative is named in its path, and thereby in what the device keeps. */
export function useOwnerSection<T>(path: string, options?: Parameters<typeof useSection>[1]) {
  const { isSelf, memberId } = useArchiveOwner();
  return useSection<T>(isSelf ? path : `${path}?memberId=${encodeURIComponent(memberId)}`, options);
}

/** Ways to pages that know the user alone: while a relative is shown there are none. */
export function useOwnDoor() {
  const { isSelf } = useArchiveOwner();
  const router = useSafeRouter();
  return <P extends ScreenPath>(path: P, params?: Screens[P]) =>
    isSelf ? () => router.push(path, params) : undefined;
}
