import { chooseFile, uploadFile } from '@/core/composer/sentFile';
import { tellUploadFailure } from '@/core/composer/tellUploadFailure';
import { tg } from '@/i18n/translate';

import type { Conversation } from '../conversation/conversation';
import { nextMsgId } from '../conversation/messageIds';
import { askAboutFile, fileTitle } from '../conversation/sending';

/** Lets the user choose a file, brings it to the server and has the assistant read it. */
export async function pickAndUploadFile(conversation: Conversation): Promise<void> {
  const chosen = await chooseFile();
  if (!chosen) return;
  const name = chosen.name || tg('未命名文件');
  const id = nextMsgId('file');
  conversation.add({
    id,
    role: 'user',
    content: fileTitle(name),
    msgType: 'file',
    fileName: name,
    fileSize: chosen.size,
    fileMime: chosen.mimeType,
    uploading: true,
  });
  try {
    const file = await uploadFile(chosen);
    conversation.patch(id, {
      uploading: false,
      fileUrl: file.url,
      fileKey: file.key,
      fileMime: file.mime,
      fileCategory: file.category,
    });
    askAboutFile(conversation, id, file);
  } catch (error) {
    conversation.remove(id);
    tellUploadFailure('file', error);
  }
}
