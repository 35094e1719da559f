import { callServer, uploadTo, type LocalFile } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { renewUser } from '@/core/session/renewUser';

/** The signed-in user's own card. What was never filled in is missing or empty. */
export type UserProfile = Partial<
  Record<
    | 'avatar'
    | 'nickname'
    | 'declaration'
    | 'chenglan_id'
    | 'occupation'
    | 'phone'
    | 'real_name'
    | 'gender'
    | 'birth_time'
    | 'birth_region'
    | 'current_region'
    | 'height'
    | 'weight',
    string
  >
>;

export const PROFILE = ownResource(['profile'], () => callServer<UserProfile>('/profile'), { isKept: true });

export const useProfile = () => useResource(PROFILE);

/** Changes these fields alone; a failure says why in words for the user. */
export async function changeProfile(fields: UserProfile): Promise<UserProfile> {
  const profile = await callServer<UserProfile>('/profile', { method: 'PUT', body: fields });
  if (fields.nickname !== undefined) void renewUser();
  return profile;
}

export async function changeAvatar(photo: LocalFile): Promise<UserProfile> {
  const profile = await uploadTo<UserProfile>('/profile/avatar', photo);
  void renewUser();
  return profile;
}
