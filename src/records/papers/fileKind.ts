import type { IconName } from '@/core/screen/Icon';

type FileKind = { icon: IconName; color: string };

export function fileIcon(fileType: string | undefined): FileKind {
  if (fileType === 'image') return { icon: 'image-outline', color: '#7954FF' };
  if (fileType === 'pdf') return { icon: 'document-text-outline', color: '#E74C3C' };
  return { icon: 'document-outline', color: '#4A90D9' };
}

/** Empty for a size that nobody knows. */
export function formatSize(bytes = 0): string {
  if (!(bytes > 0)) return '';
  if (bytes < 1024) return `${bytes}B`;
  return bytes < 1024 ** 2 ? `${(bytes / 1024).toFixed(1)}KB` : `${(bytes / 1024 ** 2).toFixed(1)}MB`;
}
