import type { DocumentPickerAsset } from 'expo-document-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import type { ChatFileRef } from '@/core/navigation/chatRoute';
import { ServerError, uploadTo } from '@/core/requests/callServer';
import { overApp } from '@/core/screen/layers/overApp';
import { tg } from '@/i18n/translate';

import { tellUploadFailure } from './tellUploadFailure';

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

export type ChosenFile = Pick<DocumentPickerAsset, 'uri' | 'name' | 'size' | 'mimeType'>;

/** Lets the user choose a file that the assistant can read. A failure has been told. */
export async function chooseFile(): Promise<ChosenFile | undefined> {
  try {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await overApp(() =>
      getDocumentAsync({ type: FILE_TYPES, copyToCacheDirectory: true, base64: false }),
    );
    const file = assets?.[0];
    if ((file?.size ?? 0) <= MOST_BYTES) return file;
    showAlert(tg('文件过大'), tg('支持上传 50MB 以内的文件'));
  } catch (error) {
    tellUploadFailure('file', error);
  }
  return undefined;
}

/** What the server says of a file; only its key and its address are certain. */
type UploadedFile = {
  key?: string;
  url?: string;
  name?: string | null;
  size?: number | null;
  mimeType?: string | null;
  category?: string | null;
  textExcerpt?: string | null;
};

export async function uploadFile({ uri, name, size, mimeType }: ChosenFile): Promise<ChatFileRef> {
  const file = { uri, name: name || 'file', type: mimeType || 'application/octet-stream' };
  const kept = await uploadTo<UploadedFile | null>('/upload', file);
  if (!kept?.key || !kept.url) throw new ServerError(200);
  return {
    key: kept.key,
    url: kept.url,
    name: kept.name || name || tg('未命名文件'),
    size: kept.size ?? size ?? 0,
    mime: kept.mimeType || mimeType || '',
    category: kept.category ?? '',
    textExcerpt: kept.textExcerpt ?? undefined,
  };
}
