import { useState } from 'react';

import { useResource } from '@/core/requests/useResource';

import { MY_FOLLOWS, switchFollow } from './feedResources';

/** Whether the user follows somebody, and the way to change that. */
export function useFollowing(profileId: string) {
  const { data: followed = [] } = useResource(MY_FOLLOWS);
  const [isBusy, setIsBusy] = useState(false);
  const isFollowing = followed.includes(profileId);
  const toggle = async () => {
    if (isBusy) return;
    setIsBusy(true);
    await switchFollow(profileId, isFollowing);
    setIsBusy(false);
  };
  return { isFollowing, isBusy, toggle };
}
