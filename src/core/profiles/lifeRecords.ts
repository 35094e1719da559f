import { callServer, ServerError } from '@/core/requests/callServer';
import { forgetKept, ownResource } from '@/core/requests/resource';

/** The user's own entry among the family. */
export const SELF = 'self';

export type ArchiveOverview = { profile?: { gender?: string } };

/** Somebody whose archive can be chosen. */
export type ArchiveMember = {
  id: string;
  isSelf: boolean;
  name: string;
  relation: string;
  authorized?: boolean;
  constitutionColor?: string;
};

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

/** Of what somebody shows in outline alone: what it is, and the day since when there is something. */
export type ArchiveOutline = readonly { name: string; since: string }[];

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
  outline?: ArchiveOutline;
};

const PATIENCE_MS = 8000;
const ask = <T>(path: string, query?: Record<string, string>) =>
  callServer<T>(`/life-archive/${path}`, { query, timeoutMs: PATIENCE_MS });

export const memberKey = ({ id, isSelf }: ArchiveMember): string => (isSelf ? SELF : String(id));

/** The archive opens at once with what the device knows of it, and is patient with a bad network. */
const AT_ONCE = { isKept: true, waitsMs: [1500, 3000, 6000] };

export const ARCHIVE_OVERVIEW = ownResource(
  ['life-archive', 'overview'],
  () => ask<ArchiveOverview>('overview'),
  AT_ONCE,
);

const MEMBER_RECORDS = ['life-archive', 'member-record'];

export type ArchiveFamily = { members?: readonly ArchiveMember[] | null };

export const ARCHIVE_FAMILY = ownResource(
  ['life-archive', 'family', 'members'],
  async () => {
    const family = await ask<ArchiveFamily>('family');
    // Whoever has been removed is gone from the device too.
    const present = new Set([SELF, ...(family.members ?? []).map(memberKey)]);
    void forgetKept(MEMBER_RECORDS, (key) => present.has(key));
    return family;
  },
  AT_ONCE,
);

export const memberRecordOf = (key: string) =>
  ownResource(
    [...MEMBER_RECORDS, key],
    async () => {
      const record = await ask<MemberOverview & { error?: string }>('member-overview', { memberId: key });
      if (record.error) throw new ServerError(200, { reason: record.error });
      return record as MemberOverview;
    },
    AT_ONCE,
  );
