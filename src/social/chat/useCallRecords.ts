import { useEffect, useEffectEvent } from 'react';

import { useRtcCall, type EndedCall } from '@/calls/peer/rtcCall';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { callRecordText } from './callRecordText';
import type { Draft } from './useSending';

/** Tells both in the conversation how a call to the other came out. */
export function useCallRecords(peerId: string, send: (draft: Draft) => Promise<void>) {
  const { t } = useSettings();
  const ended = useRtcCall((calls) => calls.lastEndedCall);
  const record = useEffectEvent(async (call: EndedCall) => {
    if (!call.incoming && call.peerId !== peerId) return;
    // Taken before it is sent: it is recorded once.
    useRtcCall.getState().clearLastEndedCall();
    if (!call.incoming) await send({ msgType: 'call', content: callRecordText(call, t) });
  });
  useEffect(() => {
    if (ended) void record(ended);
  }, [ended]);
}
