/*
 * Makes a resource for each date, with the date in its key, so days are not mixed up.
 */
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { EmotionArchive } from './emotionRecords';

export const emotionsOn = (date: string) =>
  ownResource(['life-archive', 'emotion', date], () =>
    callServer<EmotionArchive | null>('life-archive/emotion', { query: { date } }),
  );
