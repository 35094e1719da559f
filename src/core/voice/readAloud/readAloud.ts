import { createAudioPlayer, type AudioPlayer } from 'expo-audio';
import { create } from 'zustand';

import { showToast } from '@/core/dialogs/toast';
import { takeSound } from '@/core/voice/audioMode';
import { fetchSpeech } from '@/core/voice/fetchSpeech';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { stripMarkdown } from './stripMarkdown';

type ReadAloud = {
  playingId?: string;
  /** Its audio is being fetched. */
  loadingId?: string;
  /** Reads a text; the one that is being read falls silent instead. */
  speakMessage: (id: string, text: string) => Promise<void>;
  /** Plays what is there to be heard already. */
  play: (id: string, url: string) => Promise<void>;
  stopSpeaking: () => void;
  /** Also forgets what has been fetched: for the screen that closes. */
  release: () => void;
};

const STATUS_EVERY_MS = 400;

/** Reads texts aloud, one at a time in the whole app. */
export const useReadAloud = create<ReadAloud>((set, get) => {
  const urls = new Map<string, string>();
  let reading: { player: AudioPlayer; sound: ReturnType<typeof takeSound> } | undefined;
  /** Rises when whoever listens has left: what was being fetched for them is not played. */
  let audience = 0;

  const stopSpeaking = () => {
    const former = reading;
    reading = undefined;
    set({ playingId: undefined });
    former?.sound.giveBack();
    former?.player.remove();
  };

  const play = async (id: string, url: string) => {
    stopSpeaking();
    const player = createAudioPlayer(url, { updateInterval: STATUS_EVERY_MS });
    const stop = () => {
      if (reading?.player === player) stopSpeaking();
    };
    player.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && stop());
    // Whoever begins to speak has heard enough.
    const sound = takeSound('speech', { play: () => player.play(), pause: stop });
    reading = { player, sound };
    set({ playingId: id });
    await sound.ready.catch((refusal) => {
      stop();
      throw refusal;
    });
  };

  return {
    play,
    stopSpeaking,
    release: () => {
      audience += 1;
      urls.clear();
      stopSpeaking();
    },
    speakMessage: async (id, text) => {
      if (get().playingId === id) {
        stopSpeaking();
        return tell(zh('已停止播放'));
      }
      if (get().loadingId) return;
      const words = stripMarkdown(text);
      if (!words) return tell(zh('暂无可朗读内容'));
      stopSpeaking();
      set({ loadingId: id });
      const listeners = audience;
      try {
        const url = urls.get(id) ?? (await fetchSpeech(words));
        if (listeners !== audience) return;
        urls.set(id, url);
        await play(id, url);
      } catch (error) {
        console.error('read aloud error:', error);
        stopSpeaking();
        if (listeners === audience) tell(zh('语音播放失败，请重试'));
      } finally {
        set({ loadingId: undefined });
      }
    },
  };
});

const tell = (text: string) => showToast({ kind: 'info', title: tg(text), durationMs: 2000 });
