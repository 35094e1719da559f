import { isSpeechTaken } from '@/core/voice/audioMode';
import type { ListeningManners } from '@/core/voice/endOfUtterance';
import { hearUtterance } from '@/core/voice/hearUtterance';
import { isMeaningfulTranscript, uploadVoiceForASR } from '@/core/voice/transcription';
import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import { MicrophoneRefused } from '@/core/voice/voiceTakes';

/** Somebody who stands before a mirror speaks in short sentences. */
const MANNERS: ListeningManners = {
  openingMs: 800,
  pauseMs: 1100,
  patienceMs: 6000,
  longestMs: 15_000,
  unmeasuredMs: 5000,
};
const MOST_FAILURES = 3;

type Listening = {
  takes: VoiceTakes;
  signal: AbortSignal;
  onStage: (stage: 'listening' | 'thinking') => void;
  /** There is no microphone, or what it takes does not arrive. */
  onTrouble: (trouble: 'refused' | 'unsteady') => void;
};

/** The ears of one session. */
export function createEars() {
  let isSpokenTo = false;
  let failures = 0;

  const note = (error: unknown): Parameters<Listening['onTrouble']>[0] | undefined => {
    if (error instanceof MicrophoneRefused) return 'refused';
    console.warn('[viroza] nothing was heard:', error);
    failures = (failures + 1) % MOST_FAILURES;
    return failures === 0 ? 'unsteady' : undefined;
  };

  return {
    isSpokenTo: () => isSpokenTo,

    /** The words of one utterance, if there are any. */
    async listen({ takes, signal, onStage, onTrouble }: Listening): Promise<string | undefined> {
      const hearing = hearUtterance({
        takes,
        manners: MANNERS,
        onLevel(_, isSpoken) {
          isSpokenTo = isSpoken;
          if (isSpeechTaken()) hearing.abandon();
        },
      });
      signal.addEventListener('abort', hearing.abandon);
      try {
        await hearing.started;
        if (signal.aborted) return undefined;
        onStage('listening');
        const recording = await hearing.heard;
        if (signal.aborted || !recording) return undefined;
        onStage('thinking');
        const { text } = await uploadVoiceForASR(recording.uri);
        failures = 0;
        return !signal.aborted && isMeaningfulTranscript(text) ? text : undefined;
      } catch (error) {
        const trouble = signal.aborted ? undefined : note(error);
        if (trouble) onTrouble(trouble);
        return undefined;
      } finally {
        isSpokenTo = false;
      }
    },
  };
}
