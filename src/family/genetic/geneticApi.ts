/*
 * Loads and saves the user's genetic record and sends reports to be read. Both sending functions
 * ask for consent first, and a rejection there ends them before anything is sent. Reading a report
 * changes no cached record; the result goes back to the caller, who saves it separately.
 */
import { agreed, agreedToEdits } from '@/core/consent/agreed';
import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer, uploadTo, type LocalFile } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { geneticTexts, type GeneticTexts } from './geneticRecord';

/** `source` is "user" once the user has entered it. */
export type GeneticRecord = GeneticTexts & { source: string };

const PATH = '/life-archive/genetic';

export const GENETIC = ownResource(['life-archive', 'genetic'], () => callServer<GeneticRecord | null>(PATH));

/** Only what the user has entered counts. */
export const isEntered = (record: GeneticRecord | null): record is GeneticRecord => record?.source === 'user';

/**
 * Texts that the user did not enter are left out, so the form starts blank over such a record.
 */
export const enteredTexts = (record: GeneticRecord | null) => geneticTexts(isEntered(record) ? record : {});

export async function saveGenetic(edits: Edits<GeneticTexts>): Promise<void> {
  await agreedToEdits(edits);
  await saveEdits(
    edits,
    async () => enteredTexts(await GENETIC.load()),
    ({ before, after }) => callServer(PATH, { body: { ...after, before } }),
  );
  // The record itself is awaited, because the caller closes the form when this function is done;
  // the rest of the archive may follow later.
  await markStale(GENETIC);
  void markStale(['life-archive']);
}

/** What the service can read of a report. */
export async function recogniseReport(file: LocalFile) {
  await agreed('healthUse');
  return uploadTo<{ fields?: Record<string, unknown>; fileName?: string } | null>(`${PATH}/recognize`, file, {
    fields: { lang: getRuntimeLanguage() },
  });
}
