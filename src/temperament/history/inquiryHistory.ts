import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

/** A report of an inquiry, as the list tells of it. */
export type InquiryHistoryRecord = {
  reportId: string;
  /** As the service wrote it. */
  date: string;
  lifeIndex?: number;
  syndromeMain: string;
  syndromeMinor?: string;
  level?: string;
  summary?: string;
  constitution?: { name: string; element: string };
  findingsCount?: number;
};

export const INQUIRY_HISTORY = ownResource(
  ['inquiry-history'],
  async () =>
    (await callServer<{ records?: readonly InquiryHistoryRecord[] } | null>('/life-archive/inquiry-history'))
      ?.records ?? [],
);

/** How a life index is doing. */
export function lifeIndexTone(value: number | undefined): 'safe' | 'primary' | 'danger' {
  if (value === undefined || !(value >= 60)) return 'danger';
  return value >= 80 ? 'safe' : 'primary';
}
