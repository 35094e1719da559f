import { zh } from '@/i18n/zh';

import { genderOfRelation } from './relations';

/** Whom a question to the assistant is about. */
export type ConsultProfile = {
  id: string;
  /** What the server is told: "本人" for the user. */
  name: string;
  /** The relation to the user. */
  tag: string;
  icon: 'person' | 'woman' | 'man' | 'people';
  isSelf: boolean;
  /** As the archive writes it. */
  birthTime?: string;
};

/** A member of the family archive, as far as it is needed here. */
export type FamilyEntry = {
  id: string | number;
  name?: string | null;
  relation?: string | null;
  gender?: string | null;
  isSelf?: boolean;
  birthTime?: string | null;
  /** Of those with an account: messages reach them by it. */
  communityId?: string | null;
};

/** The choice to be answered without personal data. */
export const NO_PROFILE_ID = 'none';

const SELF_NAME = zh('本人');

/** Stands in for the user where the archive lists none. */
export const DEFAULT_SELF: ConsultProfile = {
  id: 'self',
  name: SELF_NAME,
  tag: SELF_NAME,
  icon: 'person',
  isSelf: true,
};

/** The user first, then the family. */
export function consultProfilesOf(members: readonly FamilyEntry[]): ConsultProfile[] {
  const profiles = members.map(profileOf);
  const own = profiles.filter(({ isSelf }) => isSelf);
  return [...(own.length ? own : [DEFAULT_SELF]), ...profiles.filter(({ isSelf }) => !isSelf)];
}

function profileOf({ id, name, relation, gender, isSelf = false, birthTime }: FamilyEntry): ConsultProfile {
  const tag = relation || zh('家人');
  return {
    id: String(id),
    name: isSelf ? SELF_NAME : name || tag,
    tag,
    icon: isSelf ? 'person' : iconOf(gender, tag),
    isSelf,
    birthTime: birthTime ?? undefined,
  };
}

function iconOf(gender: FamilyEntry['gender'], relation: string): ConsultProfile['icon'] {
  const known = gender?.trim() || genderOfRelation(relation);
  if (known === '女') return 'woman';
  return known === '男' ? 'man' : 'people';
}

/** The profile of this id; the first, the user's own, once that one is gone. */
export const chosenProfile = (profiles: readonly ConsultProfile[], id: string) =>
  profiles.find((profile) => profile.id === id) ?? profiles[0] ?? DEFAULT_SELF;

/** What a request says about whom it asks for. */
export const consultNameOf = (profiles: readonly ConsultProfile[], id: string): string =>
  id === NO_PROFILE_ID ? NO_PROFILE_ID : chosenProfile(profiles, id).name;
