import { uploadTo } from '@/core/requests/callServer';
import { textOf } from '@/core/requests/replyFields';

import type { VoiceRecording } from './voiceTakes';

/** A recording as the server heard it. */
export type VoiceTranscript = {
  text: string;
  /** Milliseconds; 0 when the server did not measure it. */
  duration: number;
  audioKey: string;
  audioUrl: string;
};

const MIME_TYPES: Record<string, string | undefined> = {
  m4a: 'audio/m4a',
  mp3: 'audio/mpeg',
  wav: 'audio/wav',
  ogg: 'audio/ogg',
  mp4: 'audio/mp4',
  aac: 'audio/aac',
};

/** Name and type under which a recording travels. */
export function recordingFileOf(uri: string) {
  const name = uri.split('/').at(-1) || 'voice.m4a';
  const ending = /\.(\w+)$/.exec(name)?.[1].toLowerCase() ?? 'm4a';
  return { name, type: MIME_TYPES[ending] ?? 'audio/m4a' };
}

/** Has the server write down what was said. */
export async function uploadVoiceForASR(uri: string): Promise<VoiceTranscript> {
  const recording = { uri, ...recordingFileOf(uri) };
  const heard = await uploadTo<Record<keyof VoiceTranscript, unknown> | null>('/chat/voice', recording);
  if (!heard) throw new Error('语音上传失败');
  return {
    text: textOf(heard.text),
    duration: typeof heard.duration === 'number' ? heard.duration : 0,
    audioKey: textOf(heard.audioKey),
    audioUrl: textOf(heard.audioUrl),
  };
}

/** Whether somebody spoke: a transcript wholly in brackets only names a noise. */
export function isMeaningfulTranscript(text?: string): boolean {
  const words = text?.trim() ?? '';
  return words !== '' && !/^[[【(（].*[\]】)）]$/s.test(words);
}

/** What somebody said, with its recording as the server keeps it. */
export type SpokenMessage = {
  text: string;
  audioKey: string;
  audioUrl: string;
  /** Milliseconds. */
  audioDuration: number;
};

const SHORTEST_SECS = 1;

export const isTooShort = ({ secs }: VoiceRecording): boolean => secs < SHORTEST_SECS;

/** Undefined where nobody spoke. A length that the server did not measure is the recorder's. */
export async function takeDown({ uri, secs }: VoiceRecording): Promise<SpokenMessage | undefined> {
  const { text, duration, audioKey, audioUrl } = await uploadVoiceForASR(uri);
  if (!isMeaningfulTranscript(text)) return undefined;
  return { text, audioKey, audioUrl, audioDuration: duration > 0 ? duration : Math.round(secs * 1000) };
}
