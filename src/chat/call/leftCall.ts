import { create } from 'zustand';

import type { VoiceCall } from './voiceCall';

/** A call that was left for the conversation: it rests until the user returns to it or hangs up. */
export const useLeftCall = create<{ call?: VoiceCall }>(() => ({}));

export function hangUpLeftCall(): void {
  useLeftCall.getState().call?.endCall();
  useLeftCall.setState({ call: undefined });
}
