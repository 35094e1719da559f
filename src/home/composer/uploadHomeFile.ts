import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';
import { createFormDataFile } from '@/core/requests/formDataFile';
import { tg } from '@/i18n/translate';

import { fileHandover, type PickedFile, type UploadedFile } from './handover';

const MOST_BYTES = 50 * 1024 * 1024;

const FILE_TYPES = [
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'text/plain',
  'text/markdown',
  'text/csv',
  'application/json',
  'image/*',
  'audio/*',
  'video/*',
  'application/zip',
  'application/x-rar-compressed',
  'application/x-7z-compressed',
];

type Options = { profile: string; onProgress: (text: string | undefined) => void };

/** Lets the user choose a file and brings it to the server; resolves to what the conversation needs of it. */
export async function uploadHomeFile({ profile, onProgress }: Options): Promise<ChatRouteParams | undefined> {
  try {
    const picked = await pickFile();
    if (!picked) return undefined;
    if ((picked.size ?? 0) > MOST_BYTES) {
      showAlert(tg('文件过大'), tg('支持上传 50MB 以内的文件'));
      return undefined;
    }
    onProgress(tg('文件上传中…'));
    return fileHandover({ uploaded: await upload(picked), picked, unnamed: tg('未命名文件'), profile });
  } catch (error) {
    console.error('首页文件上传失败:', error);
    showAlert(tg('提示'), tg('文件上传失败，请检查网络后重试'));
    return undefined;
  } finally {
    onProgress(undefined);
  }
}

async function pickFile(): Promise<PickedFile | undefined> {
  const { getDocumentAsync } = await import('expo-document-picker');
  return (await getDocumentAsync({ type: FILE_TYPES, copyToCacheDirectory: true, base64: false }))
    .assets?.[0];
}

async function upload({ uri, name, mimeType }: PickedFile): Promise<UploadedFile> {
  const body = new FormData();
  body.append('file', await createFormDataFile(uri, name || 'file', mimeType || 'application/octet-stream'));
  const uploaded = await callServer<UploadedFile | null>('/upload', { body });
  if (!uploaded?.key) throw new Error('上传失败');
  return uploaded;
}
