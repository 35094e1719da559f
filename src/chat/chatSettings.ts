import { create } from 'zustand';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { onPersonChange, personalKv } from '@/core/storage/personalKv';

export type VoiceRecordMode = 'hold' | 'tap';

type ChatSettings = {
  /** Answers are read aloud as they are finished. */
  autoRead: boolean;
  /** Until somebody chooses, elders need not hold anything. */
  recordMode?: VoiceRecordMode;
  /** Spoken messages show what was understood. */
  showTranscript: boolean;
};

const FLAG = { '1': true, '0': false };

/** How each setting is kept on the device. */
const STORED = {
  autoRead: { key: 'chat_auto_read_v1', values: FLAG },
  recordMode: { key: 'chat_voice_record_mode', values: { hold: 'hold', tap: 'tap' } },
  showTranscript: { key: 'chat_voice_show_text', values: FLAG },
} satisfies { [K in keyof ChatSettings]-?: { key: string; values: Record<string, ChatSettings[K]> } };

const NAMES = Object.keys(STORED) as (keyof ChatSettings)[];

const DEFAULTS: ChatSettings = { autoRead: false, recordMode: undefined, showTranscript: true };

export const useChatSettings = create<ChatSettings>(() => DEFAULTS);

export function useRecordMode(): VoiceRecordMode {
  const { isElder } = useSettings();
  return useChatSettings(({ recordMode }) => recordMode) ?? (isElder ? 'tap' : 'hold');
}

export async function readChatSettings(): Promise<void> {
  const read = async (name: keyof ChatSettings) => {
    const { key, values } = STORED[name];
    // What cannot be read keeps its default.
    const stored = await personalKv.get(key).catch(() => null);
    return stored !== null && Object.hasOwn(values, stored) ? [[name, values[stored as never]]] : [];
  };
  useChatSettings.setState(Object.fromEntries((await Promise.all(NAMES.map(read))).flat()));
}

onPersonChange(() => {
  useChatSettings.setState(DEFAULTS);
  void readChatSettings();
});

export function changeChatSetting<K extends keyof ChatSettings>(name: K, value: ChatSettings[K]): void {
  useChatSettings.setState({ [name]: value });
  const { key, values } = STORED[name];
  const text = Object.keys(values).find((text) => values[text as never] === value)!;
  // It holds until the app ends.
  personalKv.set(key, text).catch(() => {});
}
