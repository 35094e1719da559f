import { callServer, uploadTo, type LocalFile } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { GeneticTexts } from './geneticRecord';

/** `source` is "user" once the user has entered it. */
export type GeneticRecord = GeneticTexts & { source: string };

const PATH = '/life-archive/genetic';

export const GENETIC = ownResource(['life-archive', 'genetic'], () => callServer<GeneticRecord | null>(PATH));

export async function saveGenetic(texts: GeneticTexts): Promise<void> {
  await callServer(PATH, { body: texts });
  await markStale(GENETIC);
  void markStale(['life-archive']);
}

/** What the service can read of a report. */
export const recogniseReport = (file: LocalFile) =>
  uploadTo<{ fields?: Record<string, unknown>; fileName?: string } | null>(`${PATH}/recognize`, file, {
    fields: { lang: getRuntimeLanguage() },
  });
