import { VARIANT } from '@/core/config/variant';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter } from '@/core/navigation/safeRouter';

import { useLeftCall } from './leftCall';
import type { VoiceCall } from './voiceCall';

/** The ways out of a call. Each takes its screen away: a call that goes on waits in `useLeftCall`. */
export function useWayToChat(call: VoiceCall) {
  const router = useSafeRouter();
  const toChat = (params: ChatRouteParams) => router.dismissTo('/chat', params);

  return {
    minimise(handOver: ChatRouteParams = {}) {
      useLeftCall.setState({ call });
      const { id: conversationId } = call.conversation.getState();
      toChat({ ...handOver, ...(conversationId && { conversationId }), floatingCall: '1' });
    },
    hangUp() {
      const conversationId = call.endCall();
      // Nobody at the wheel has to find the way back from a page of small text.
      if (conversationId && VARIANT !== 'auto') toChat({ conversationId, callEnded: String(Date.now()) });
      else router.back();
    },
  };
}
