import type { ChatImageRef, ChatRouteParams } from '@/core/navigation/chatRoute';
import type { VoiceTranscript } from '@/core/voice/transcription';

/** How the composer's contents travel to the conversation. `profile` says whom the question is about. */

const EXCERPT_LENGTH = 500;

type Message = { text: string; images: readonly ChatImageRef[]; profile: string };

/** Undefined when there is nothing to send. */
export function messageHandover({ text, images, profile }: Message): ChatRouteParams | undefined {
  const message = text.trim();
  if (!message && images.length === 0) return undefined;
  return {
    ...(message && { message }),
    ...(images.length > 0 && { attachImages: JSON.stringify(images) }),
    profile,
  };
}

type Spoken = { heard: VoiceTranscript; secs: number; profile: string };

export function voiceHandover({ heard, secs, profile }: Spoken): ChatRouteParams {
  return {
    message: heard.text,
    isVoice: '1',
    voiceAudioKey: heard.audioKey,
    voiceAudioUrl: heard.audioUrl,
    voiceDuration: String(heard.duration > 0 ? heard.duration : Math.round(secs * 1000)),
    profile,
  };
}

/** A file as the server keeps it; only its key is certain. */
export type UploadedFile = {
  key: string;
  url?: string | null;
  name?: string | null;
  size?: number | null;
  mimeType?: string | null;
  category?: string | null;
  textExcerpt?: string | null;
};

export type PickedFile = { uri: string; name?: string; size?: number; mimeType?: string };

type SentFile = { uploaded: UploadedFile; picked: PickedFile; unnamed: string; profile: string };

export function fileHandover({ uploaded, picked, unnamed, profile }: SentFile): ChatRouteParams {
  return {
    attachFileKey: uploaded.key,
    attachFileUrl: uploaded.url ?? '',
    attachFileName: uploaded.name || picked.name || unnamed,
    attachFileSize: uploaded.size ?? picked.size ?? 0,
    attachFileMime: uploaded.mimeType || picked.mimeType || '',
    attachFileCategory: uploaded.category ?? '',
    attachFileExcerpt: uploaded.textExcerpt?.slice(0, EXCERPT_LENGTH) ?? '',
    profile,
  };
}
