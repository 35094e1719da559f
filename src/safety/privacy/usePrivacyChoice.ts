import { useState } from 'react';

import { callServer } from '@/core/requests/callServer';
import { queryClient } from '@/core/requests/queryClient';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { zh } from '@/i18n/zh';

import { tellFailure } from '../safetyRequests';
import { PRIVACY, type PrivacyChoices, type PrivacySettings } from './privacyChoices';

/** The user's choices. A new one shows at once, and goes back when the service does not take it. */
export function usePrivacyChoice() {
  const settings = useResource(PRIVACY);
  const [chosen, setChosen] = useState<Partial<PrivacyChoices>>();

  const choose = async (choice: Partial<PrivacyChoices>) => {
    if (chosen) return;
    setChosen(choice);
    try {
      await callServer('safety/privacy', { method: 'PUT', body: choice });
      queryClient.setQueriesData<PrivacySettings>(
        { queryKey: PRIVACY.key },
        (kept) => kept && { ...kept, ...choice },
      );
      // Ends a load that began before, which would bring back the old choice.
      await markStale(PRIVACY);
    } catch (error) {
      tellFailure(zh('保存失败'), error);
    } finally {
      setChosen(undefined);
    }
  };

  return { settings: { ...settings, data: settings.data && { ...settings.data, ...chosen } }, choose };
}
