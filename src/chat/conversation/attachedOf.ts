import type { ChatMessage } from './chatMessage';
import type { Attached } from './question';

/** What a message brings along besides its words, as the server is told it. */
export function attachedOf(message: ChatMessage): Attached | undefined {
  const { msgType, audioKey, imageKey, fileKey } = message;
  if (msgType === 'voice' && audioKey) {
    return { msgType, audioKey, audioDuration: message.audioDuration ?? 0 };
  }
  if (msgType === 'image' && imageKey) return { msgType, imageKey, imageIsHuman: !!message.isHuman };
  if (msgType === 'file' && fileKey) {
    const { fileName = '', fileSize = 0, fileMime = '' } = message;
    return { msgType, fileKey, fileName, fileSize, fileMime };
  }
  return undefined;
}
