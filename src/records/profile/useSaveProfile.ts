import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { trackOnboarding } from '@/core/guide/onboarding';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { changeProfile, PROFILE, type UserProfile } from '@/core/profiles/profileApi';
import { isRefused } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';

const SAVED_FOR_MS = 2500;

/** Saves fields of the user's own card; for a moment after it `isSaved` says so. */
export function useSaveProfile() {
  const { t } = useSettings();
  const [savedAt, setSavedAt] = useState<number>();
  useEffect(() => {
    if (!savedAt) return undefined;
    const timer = setTimeout(() => setSavedAt(undefined), SAVED_FOR_MS);
    return () => clearTimeout(timer);
  }, [savedAt]);

  /** Resolves to whether it was saved; a failure has been told. */
  const save = async (fields: UserProfile): Promise<boolean> => {
    try {
      await changeProfile(fields);
    } catch (error) {
      const reason = isRefused(error) ? (error.reason ?? '请稍后重试') : '网络异常，请稍后重试';
      showAlert(t('保存失败'), t(reason));
      return false;
    }
    void trackOnboarding('profile.saved');
    void markStale(['life-archive']);
    await markStale(PROFILE);
    setSavedAt(Date.now());
    return true;
  };
  return { save, isSaved: savedAt !== undefined };
}
