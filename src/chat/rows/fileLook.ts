import { entryIn } from '@/almanac/entryIn';
import type { IconName } from '@/core/screen/Icon';

import type { ChatMessage } from '../conversation/chatMessage';

export type FileLook = { name: IconName; color: string; bg: string };

const BY_CATEGORY: Record<string, FileLook> = {
  image: { name: 'image', color: '#059669', bg: '#D1FAE5' },
  audio: { name: 'musical-notes', color: '#7C3AED', bg: '#EDE9FE' },
  video: { name: 'videocam', color: '#DC2626', bg: '#FEE2E2' },
  archive: { name: 'archive', color: '#D97706', bg: '#FEF3C7' },
};

const TEXT: FileLook = { name: 'document-text', color: '#2563EB', bg: '#DBEAFE' };
const TABLE: FileLook = { name: 'grid', color: '#059669', bg: '#D1FAE5' };
const SLIDES: FileLook = { name: 'easel', color: '#EA580C', bg: '#FFEDD5' };

const BY_ENDING: Record<string, FileLook> = {
  pdf: { name: 'document-text', color: '#DC2626', bg: '#FEE2E2' },
  doc: TEXT,
  docx: TEXT,
  xls: TABLE,
  xlsx: TABLE,
  csv: TABLE,
  ppt: SLIDES,
  pptx: SLIDES,
};

const ANY: FileLook = { name: 'document', color: '#64748B', bg: '#F1F5F9' };

export function fileIconOf({
  fileCategory,
  fileName,
}: Pick<ChatMessage, 'fileCategory' | 'fileName'>): FileLook {
  const ending = fileName?.split('.').at(-1)?.toLowerCase() ?? '';
  return entryIn(BY_CATEGORY, fileCategory) ?? entryIn(BY_ENDING, ending) ?? ANY;
}
