import type { IconName } from '@/core/screen/Icon';

type FileKind = { icon: IconName; color: string };

export function fileIcon(fileType: string | undefined): FileKind {
  if (fileType === 'image') return { icon: 'image-outline', color: '#7954FF' };
  if (fileType === 'pdf') return { icon: 'document-text-outline', color: '#E74C3C' };
  return { icon: 'document-outline', color: '#4A90D9' };
}
