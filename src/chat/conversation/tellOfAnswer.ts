import { AppState } from 'react-native';

import { isNoticeWanted } from '@/core/notices/wantedNotices';
import { tg } from '@/i18n/translate';

/** Tells whoever has left the app meanwhile. What was asked and answered is not for others who see the phone. */
export async function tellOfAnswer(): Promise<void> {
  if (AppState.currentState !== 'background' || !(await isNoticeWanted('service/consultReply'))) return;
  // Nobody waits for it, and most never need it.
  const { showNotice } = await import('@/core/notices/systemNotices');
  await showNotice({ title: tg('澄岚'), body: tg('你的问题有回答了') }).catch(() => {});
}
