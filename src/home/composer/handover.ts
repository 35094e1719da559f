import type { ChatFileRef, ChatImageRef, ChatRouteParams } from '@/core/navigation/chatRoute';
import type { SpokenMessage } from '@/core/voice/transcription';

/** How the composer's contents travel to the conversation. `profile` says whom the question is about. */

const EXCERPT_LENGTH = 500;

type Message = { text: string; images: readonly ChatImageRef[]; profile: string };

/** Undefined when there is nothing to send. */
export function messageHandover({ text, images, profile }: Message): ChatRouteParams | undefined {
  const message = text.trim();
  if (!message && images.length === 0) return undefined;
  const others = { ...(images.length > 0 && { attachImages: JSON.stringify(images) }), profile };
  return message ? { message, isTyped: '1', ...others } : others;
}

export const voiceHandover = (spoken: SpokenMessage, profile: string): ChatRouteParams => ({
  message: spoken.text,
  isVoice: '1',
  voiceAudioKey: spoken.audioKey,
  voiceAudioUrl: spoken.audioUrl,
  voiceDuration: String(spoken.audioDuration),
  profile,
});

export const fileHandover = (file: ChatFileRef, profile: string): ChatRouteParams => ({
  attachFileKey: file.key,
  attachFileUrl: file.url,
  attachFileName: file.name,
  attachFileSize: file.size,
  attachFileMime: file.mime,
  attachFileCategory: file.category,
  attachFileExcerpt: file.textExcerpt?.slice(0, EXCERPT_LENGTH) ?? '',
  profile,
});
