import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useProfile } from '@/core/profiles/profileApi';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';
import { useIsInCall } from '@/core/voice/audioMode';
import { getVoiceOptimizedPreset } from '@/core/voice/recordingPresets';
import { useSaidNow } from '@/core/voice/sayAloud';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';

import { useLeftCall } from './leftCall';
import { createVoiceCall, type VoiceCall } from './voiceCall';

const LONGEST_NAME = 20;

/**
 * The call of this screen: the one that the user left before, or a new one. It rests while nobody looks at it, and while
 * the user talks with somebody else over the device: what they say is not for it.
 */
export function useVoiceCall(): VoiceCall {
  const { profile, conversationId, userName } = useSafeSearchParams<'/voice-call'>();
  const [call] = useState(() => useLeftCall.getState().call ?? createVoiceCall({ conversationId, profile }));
  useEffect(() => {
    useLeftCall.setState({ call: undefined });
    return () => {
      if (useLeftCall.getState().call !== call) call.endCall();
    };
  }, [call]);

  const token = useAuth().session?.access_token;
  const nickname = useProfile().data?.nickname?.slice(0, LONGEST_NAME);
  useEffect(() => {
    call.state.setState({ userName: userName || nickname || '' });
    call.conversation.setState(({ asker }) => ({ asker: { token, profile: profile ?? asker.profile } }));
  }, [call, userName, nickname, token, profile]);

  // A phone that falls asleep would hang up on somebody who needs no hand for it.
  useStayAwake();
  const takes = useVoiceTakes(getVoiceOptimizedPreset());
  const isFocused = useIsFocused();
  const isAppOpen = useIsAppOpen();
  const isInCall = useIsInCall();
  const isSomethingSaid = useSaidNow() > 0;
  const isWanted = isFocused && isAppOpen && !isInCall && !isSomethingSaid;
  useEffect(() => {
    if (!isWanted) return;
    call.resumeOnFocus(takes);
    return call.pauseOnBlur;
  }, [call, takes, isWanted]);

  return call;
}
