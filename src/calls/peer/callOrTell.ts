import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { tg } from '@/i18n/translate';

import { useRtcCall, type CallStart } from './rtcCall';

/** Calls somebody, or says why that cannot be. */
export async function callOrTell(call: CallStart): Promise<void> {
  const started = await useRtcCall.getState().startCall(call);
  if (started.ok) return;
  const tell = started.isRefusedMedia ? tellToAllow : showAlert;
  tell(tg('无法发起通话'), tg(started.error));
}
