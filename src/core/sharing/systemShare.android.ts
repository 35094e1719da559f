import { AppState, Share } from 'react-native';

import { overApp } from '@/core/screen/layers/overApp';

import type { SystemShare } from './systemShare';

/** Whoever is back sooner has closed the sheet. */
const SHORTEST_VISIT_MS = 3000;

/** Android tells every sheet as shared, a closed one too: whether somebody went elsewhere shows by how long they stayed. */
export async function openSystemShare(content: SystemShare): Promise<boolean> {
  const openedAt = Date.now();
  const isBack = comesBack();
  await overApp(() => Share.share(content));
  await isBack;
  return Date.now() - openedAt >= SHORTEST_VISIT_MS;
}

/** The sheet takes the app away from the front, and its end brings it back. */
const comesBack = () =>
  new Promise<void>((resolve) => {
    let wasAway = false;
    const follow = AppState.addEventListener('change', (state) => {
      if (state !== 'active') wasAway = true;
      else if (wasAway) {
        follow.remove();
        resolve();
      }
    });
  });
