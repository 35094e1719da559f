import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { use, useEffect, useState } from 'react';

import { callServer, ServerError } from '@/core/requests/callServer';
import { queryClient, ResourceOwner } from '@/core/requests/queryClient';
import { ownResource, queryOf, type ResourceSource } from '@/core/requests/resource';
import {
  forgetLifeMembers,
  getLifeFamilyCache,
  getLifeMemberCache,
  getLifeOverviewCache,
  hydrateLifeCache,
  isLifeCacheHydrated,
  saveLifeFamily,
  saveLifeMember,
  saveLifeOverview,
} from '@/core/storage/lifeCache';
import type { FamilyMember } from '@/family/familyApi';

/** The user's own entry among the family. */
export const SELF = 'self';

export type ArchiveOverview = { profile?: { gender?: string } };

/** Somebody whose archive can be chosen. */
export type ArchiveMember = Pick<FamilyMember, 'id' | 'isSelf' | 'name' | 'relation'> &
  Partial<Pick<FamilyMember, 'authorized' | 'constitutionColor'>>;

export type MemberTreasure = {
  label?: string;
  value?: number;
  color?: string;
  bgColor?: string;
  level?: string;
};

/** One of the twelve double-hours, as a person lives through it today. */
export type ZiwuPeriod = {
  name: string;
  organ: string;
  time: string;
  energy: number;
  current: boolean;
  desc: string;
};

/** How somebody is today. Of whoever was never examined, or shares nothing, most is missing. */
export type MemberOverview = {
  isSelf?: boolean;
  name?: string;
  gender?: string;
  avatarUrl?: string;
  constitution?: { key?: string; elegantName?: string; fullName?: string; element?: string };
  stateText?: string;
  lifeIndex?: { value?: number; trend?: string; level?: string } | null;
  jingQiShen?: Partial<Record<'jing' | 'qi' | 'shen', MemberTreasure>>;
  ziwu?: readonly ZiwuPeriod[];
  plan?: { percent?: number };
};

const PATIENCE_MS = 8000;
const ask = <T>(path: string, query?: Record<string, string>) =>
  callServer<T>(`/life-archive/${path}`, { query, timeoutMs: PATIENCE_MS });

export const memberKey = ({ id, isSelf }: ArchiveMember): string => (isSelf ? SELF : String(id));

export const ARCHIVE_OVERVIEW = ownResource(['life-archive', 'overview'], async () => {
  const overview = await ask<ArchiveOverview>('overview');
  saveLifeOverview(overview);
  return overview;
});

type Family = { members?: readonly ArchiveMember[] | null };

export const ARCHIVE_FAMILY = ownResource(['life-archive', 'family', 'members'], async () => {
  const family = await ask<Family>('family');
  saveLifeFamily(family);
  // Whoever has been removed is gone from the device too.
  const present = new Set([SELF, ...(family.members ?? []).map(memberKey)]);
  forgetLifeMembers((key) => !present.has(key));
  return family;
});

export const memberRecordOf = (key: string) =>
  ownResource(['life-archive', 'member-record', key], async () => {
    const record = await ask<MemberOverview & { error?: string }>('member-overview', { memberId: key });
    if (record.error) throw new ServerError(200, { reason: record.error });
    saveLifeMember(key, record);
    return record as MemberOverview;
  });

/** How long to wait before asking again, each time. */
const RETRY_WAITS_MS = [1500, 3000, 6000];

/** A record of the archive: what the device has kept of it, until the service has answered. */
function useKeptRecord<T>(source: ResourceSource<T>, kept: T | undefined) {
  const owner = use(ResourceOwner);
  const query = queryOf(source, owner);
  const { data, error, failureReason, refetch } = useQuery(
    {
      ...query,
      enabled: owner !== undefined,
      subscribed: useIsFocused(),
      retry: (failures) => failures < RETRY_WAITS_MS.length,
      retryDelay: (failures) => RETRY_WAITS_MS[failures] ?? 0,
    },
    queryClient,
  );
  const reload = async () => {
    // Else it would wait its turn behind the next attempt.
    await queryClient.cancelQueries({ queryKey: query.queryKey });
    await refetch();
  };
  return { data: data ?? kept, error: error ?? failureReason ?? undefined, reload };
}

/** Turns true once what the last run of the app has kept can be read. */
function useIsCacheRead(): boolean {
  const [isRead, setRead] = useState(isLifeCacheHydrated);
  useEffect(() => {
    if (!isRead) void hydrateLifeCache().then(() => setRead(true));
  }, [isRead]);
  return isRead;
}

/** The user and their family. */
export function useArchiveFamily() {
  const isRead = useIsCacheRead();
  const overview = useKeptRecord(
    ARCHIVE_OVERVIEW,
    isRead ? getLifeOverviewCache<ArchiveOverview>()?.data : undefined,
  );
  const family = useKeptRecord(ARCHIVE_FAMILY, isRead ? getLifeFamilyCache<Family>()?.data : undefined);
  const members = family.data?.members ?? [];
  return {
    gender: overview.data?.profile?.gender,
    /** The user first, the others as the service has them. */
    members: [...members.filter(({ isSelf }) => isSelf), ...members.filter(({ isSelf }) => !isSelf)],
    reload: () => Promise.all([overview.reload(), family.reload()]),
  };
}

/** One member's record, never another's. */
export function useMemberRecord(key: string) {
  const isRead = useIsCacheRead();
  return useKeptRecord(
    memberRecordOf(key),
    isRead ? getLifeMemberCache<MemberOverview>(key)?.data : undefined,
  );
}
