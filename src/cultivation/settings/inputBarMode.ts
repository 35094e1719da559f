import { markStale, openResource } from '@/core/requests/resource';
import { kv } from '@/core/storage/kv';

import { INPUT_BAR_MODE_KEY } from '../cultivationSettings';

/** "tap" is a round button that opens a card; "auto" a bar that folds while the tasks scroll. */
export type InputBarMode = 'tap' | 'auto';

export const INPUT_BAR_MODE = openResource<InputBarMode>(['input-bar-mode'], async () => {
  try {
    return (await kv.get(INPUT_BAR_MODE_KEY)) === 'auto' ? 'auto' : 'tap';
  } catch (error) {
    console.warn('read input bar mode failed', error);
    return 'tap';
  }
});

export async function keepInputBarMode(mode: InputBarMode): Promise<void> {
  await kv.set(INPUT_BAR_MODE_KEY, mode);
  await markStale(INPUT_BAR_MODE);
}
