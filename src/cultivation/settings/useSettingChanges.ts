import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { reasonOf } from '@/core/requests/callServer';
import { remindAnew } from '@/core/notices/wantedNotices';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { takeTurns } from '@/core/storage/takeTurns';
import { tg } from '@/i18n/translate';

import { saveCultivationSettings } from '../cultivationApi';
import { CULTIVATION_SETTINGS } from '../cultivationResources';
import { CULTIVATION_SETTINGS_DEFAULTS, type CultivationSettings } from '../cultivationSettings';

/** The settings as they were chosen. A choice holds at once; one that the server refuses is taken back. */
export function useSettingChanges() {
  const stored = useResource(CULTIVATION_SETTINGS);
  const [chosen, setChosen] = useState<Partial<CultivationSettings>>({});
  // Two quick choices arrive in their order.
  const [inTurn] = useState(takeTurns);

  const change = (changes: Partial<CultivationSettings>) => {
    setChosen((now) => ({ ...now, ...changes }));
    void inTurn(async () => {
      try {
        await saveCultivationSettings(changes);
        await markStale(['cultivation']);
        if ('remindSchedule' in changes || 'timezone' in changes) remindAnew();
      } catch (error) {
        setChosen((now) => withoutRefused(now, changes));
        showAlert(tg('设置未保存'), tg(reasonOf(error, '请检查网络后重试')));
      }
    });
  };
  return { settings: { ...CULTIVATION_SETTINGS_DEFAULTS, ...stored.data, ...chosen }, stored, change };
}

/** What was chosen since then stays. */
const withoutRefused = (now: Partial<CultivationSettings>, refused: Partial<CultivationSettings>) =>
  Object.fromEntries(
    Object.entries(now).filter(([key, value]) => refused[key as keyof CultivationSettings] !== value),
  );
