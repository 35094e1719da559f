import { agreed } from '@/core/consent/agreed';
import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer, isRefused, uploadTo, type LocalFile } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { IconName } from '@/core/screen/Icon';

import { visitTexts, type VisitTexts } from './visitRecord';

/** A file of the record folder. */
export type ArchiveAttachment = {
  id: string | number;
  fileName: string;
  /** "image", "pdf" or another. */
  fileType?: string;
  /** Missing once the link has lapsed. */
  url?: string;
  createdAt?: string;
  sizeBytes?: number;
};

/** A visit to a doctor. */
export type VisitRecord = VisitTexts & { id: string };

/** One tile of the medical materials; its words are source texts. */
export type MedicalSection = {
  key: string;
  icon: IconName;
  name: string;
  action: string;
  /** Whether relatives read what it holds. */
  isSeenByFamily?: boolean;
};

const FILES = '/life-archive/attachments';
const VISITS = '/life-archive/visits';
const within = (path: string, id: string | number) => `${path}/${encodeURIComponent(id)}`;

export const ATTACHMENTS = ownResource(['life-archive', 'attachments'], () =>
  callServer<readonly ArchiveAttachment[]>(FILES),
);

export const VISIT_RECORDS = ownResource(['life-archive', 'visits'], () =>
  callServer<readonly VisitRecord[]>(VISITS),
);

export const MEDICAL_SECTIONS = ownResource(['life-archive', 'medical-sections'], async () => {
  const reply = await callServer<{ medicalSections?: readonly MedicalSection[] } | null>(
    '/life-archive/basic',
  );
  return reply?.medicalSections ?? [];
});

/** A file takes too long to be sent twice: when the answer got lost, the folder tells whether it is there. */
export async function uploadAttachment(file: LocalFile): Promise<void> {
  await agreed('healthUse');
  const countSame = async () =>
    (await ATTACHMENTS.load()).filter(({ fileName }) => fileName === file.name).length;
  const before = await countSame();
  try {
    await uploadTo(FILES, file);
  } catch (error) {
    const isThere = !isRefused(error) && (await countSame().catch(() => before)) > before;
    if (!isThere) throw error;
  }
}

export const removeAttachment = (id: ArchiveAttachment['id']) =>
  callServer(within(FILES, id), { method: 'DELETE' });

export async function addVisit(visit: VisitTexts): Promise<void> {
  await agreed('healthUse');
  await callServer(VISITS, { body: visit, once: true });
}

export const changeVisit = (id: string, edits: Edits<VisitTexts>) =>
  saveEdits(
    edits,
    async () => visitTexts((await VISIT_RECORDS.load()).find((visit) => visit.id === id) ?? edits.after),
    ({ before, after }) =>
      callServer(within(VISITS, id), { method: 'PUT', body: { ...visitTexts(after), before } }),
  );

export const removeVisit = (id: string) => callServer(within(VISITS, id), { method: 'DELETE' });
