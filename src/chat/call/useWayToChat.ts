import { VARIANT } from '@/core/config/variant';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter } from '@/core/navigation/safeRouter';

import { useLeftCall } from './leftCall';
import type { VoiceCall } from './voiceCall';

/** Nobody at the wheel has to find the way back from a page of small text. */
export const CALLS_STAY_OPEN = VARIANT === 'auto';

/** The ways out of a call. Each takes its screen away: a call that goes on waits in `useLeftCall`. */
export function useWayToChat(call: VoiceCall) {
  const router = useSafeRouter();
  const toChat = (params: ChatRouteParams) => router.dismissTo('/chat', params);

  const hangUp = () => {
    const conversationId = call.endCall();
    if (conversationId && !CALLS_STAY_OPEN) toChat({ conversationId, callEnded: String(Date.now()) });
    else router.back();
  };
  const minimise = (handOver: ChatRouteParams = {}) => {
    useLeftCall.setState({ call });
    const { id: conversationId } = call.conversation.getState();
    toChat({ ...handOver, ...(conversationId && { conversationId }), floatingCall: '1' });
  };
  return { hangUp, minimise, leave: () => (CALLS_STAY_OPEN ? hangUp() : minimise()) };
}
