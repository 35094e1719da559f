import { useEffect } from 'react';

import { readUnlockMode } from '@/archive/lock/archiveLockStore';
import { INBOX } from '@/core/notices/inbox';
import { PROFILE } from '@/core/profiles/profileApi';
import { prefetch } from '@/core/requests/resource';
import { useAuth } from '@/core/session/AuthProvider';
import { HOME_NOW } from '@/home/homeNowApi';
import { OWN_OVERVIEW } from '@/home/life/lifeOverview';
import { QUICK_QUESTIONS } from '@/home/questionsApi';
import { CONVERSATIONS } from '@/home/sidebar/conversations';

/** Asks for what the first screens show while they are still being loaded. */
export function StartupPrefetch() {
  const userId = useAuth().user?.id;

  useEffect(() => {
    void prefetch(HOME_NOW, null);
  }, []);
  useEffect(() => {
    if (!userId) return;
    // The archive's first screen need not wait for it then. Should it fail, that screen tells of it.
    readUnlockMode().catch(() => {});
    void prefetch(CONVERSATIONS, userId);
    void prefetch(OWN_OVERVIEW, userId);
    void prefetch(QUICK_QUESTIONS, userId);
    void prefetch(INBOX, userId);
    void prefetch(PROFILE, userId).then((profile) => cacheImage(profile?.avatar?.trim()));
  }, [userId]);
  return null;
}

async function cacheImage(url = '') {
  if (!url.startsWith('http')) return;
  const { Image } = await import('expo-image');
  await Image.prefetch(url, 'disk').catch(() => {});
}
