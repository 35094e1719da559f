import { endOfUtterance, type ListeningManners } from './endOfUtterance';
import type { VoiceTakes } from './useVoiceTakes';
import type { VoiceRecording } from './voiceTakes';

const LOOK_EVERY_MS = 150;

type Listening = {
  takes: VoiceTakes;
  manners?: ListeningManners;
  /** How loud it is, in decibels, and whether somebody has begun to speak. */
  onLevel: (level: number, isSpoken: boolean) => void;
};

/**
 * Records one utterance: until the speaker pauses, `finish` is called, or nobody has said anything. Another recording
 * or a call that takes the microphone ends it, too.
 */
export function hearUtterance({ takes, manners, onLevel }: Listening) {
  let end = (_: Promise<VoiceRecording | null>) => {};
  const heard = new Promise<VoiceRecording | null>((resolve) => (end = resolve));
  const finish = () => end(takes.stop());
  const abandon = () => end(takes.stop().then(() => null));

  const started = takes.start(abandon).then(() => {
    const startedAt = Date.now();
    const judge = endOfUtterance(manners);
    const watch = setInterval(() => {
      const level = levelOf(takes);
      const hearing = judge(Date.now() - startedAt, level);
      if (hearing === 'said') finish();
      else if (hearing === 'nobody') abandon();
      else if (level !== undefined) onLevel(level, hearing === 'speech');
    }, LOOK_EVERY_MS);
    const rest = () => clearInterval(watch);
    heard.then(rest, rest);
  });

  return {
    /** Rejects when nothing can be recorded. */
    started,
    /** Null when there is nothing worth hearing. */
    heard,
    finish,
    abandon,
  };
}

function levelOf(takes: VoiceTakes): number | undefined {
  try {
    return takes.level();
  } catch {
    // Without a level the utterance ends by hand or at its longest.
    return undefined;
  }
}
