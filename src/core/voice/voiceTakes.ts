import {
  getRecordingPermissionsAsync,
  requestRecordingPermissionsAsync,
  type AudioRecorder,
} from 'expo-audio';

import { takeSound } from './audioMode';

export type VoiceRecording = { uri: string; secs: number };

export class MicrophoneRefused extends Error {
  override name = 'MicrophoneRefused';
}

/** Asks the user once; the system remembers the answer. */
export async function askForMicrophone(): Promise<boolean> {
  const { granted } = await getRecordingPermissionsAsync();
  return granted || (await requestRecordingPermissionsAsync()).granted;
}

type Take = { started: Promise<void>; startedAt?: number; isOver: boolean };

/**
 * Spoken messages, one after the other. A microphone opens slower than a finger lifts: whenever a take is
 * stopped, nothing goes on recording.
 */
export function voiceTakesOf(
  recorder: Pick<AudioRecorder, 'prepareToRecordAsync' | 'record' | 'stop' | 'uri'>,
) {
  let current: Take | undefined;
  let idle: Promise<unknown> = Promise.resolve();
  let sound: ReturnType<typeof takeSound> | undefined;

  async function open(take: Take, onTaken?: () => void) {
    await idle;
    if (!(await askForMicrophone())) throw new MicrophoneRefused();
    if (take.isOver) return;
    sound = takeSound('recording', onTaken && { play() {}, pause: onTaken });
    try {
      await sound.ready;
      await recorder.prepareToRecordAsync();
      // Also when the take is over by now: a browser lets go of its microphone only at the end of a recording.
      recorder.record();
    } catch (error) {
      sound.giveBack();
      throw error;
    }
    take.startedAt = Date.now();
  }

  function begin(onTaken?: () => void): Take {
    const take: Take = { isOver: false, started: Promise.resolve() };
    current = take;
    take.started = open(take, onTaken);
    return take;
  }

  async function close(take: Take): Promise<VoiceRecording | null> {
    const endedAt = Date.now();
    // A start that failed has been reported by `start`.
    await take.started.catch(() => {});
    if (take.startedAt === undefined) return null;
    try {
      await recorder.stop();
    } finally {
      sound?.giveBack();
    }
    return recorder.uri ? { uri: recorder.uri, secs: Math.max(0, endedAt - take.startedAt) / 1000 } : null;
  }

  return {
    /**
     * Rejects with `MicrophoneRefused`, or with what the recorder complains about. `onTaken` is told when another
     * recording or a call takes the microphone over. Resolves once every word is recorded, to whether it still goes on.
     */
    async start(onTaken?: () => void): Promise<boolean> {
      // Whoever presses again while the microphone still opens means the same recording.
      const take = current ?? begin(onTaken);
      try {
        await take.started;
      } catch (error) {
        if (current === take) current = undefined;
        throw error;
      }
      return current === take;
    },
    /** Resolves to null when nothing was recorded. */
    stop(): Promise<VoiceRecording | null> {
      const take = current;
      current = undefined;
      if (!take) return Promise.resolve(null);
      take.isOver = true;
      const closed = close(take);
      idle = closed.catch(() => {});
      return closed;
    },
  };
}
