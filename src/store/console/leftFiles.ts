import { Directory, Paths } from 'expo-file-system';

import { isReportPdf } from './report/pdf/pdfFileName';

/** As long as a session that broke off can be taken up again, and a report is still being sent. */
const LASTS_MS = 3_600_000;

/** Where the camera puts its pictures. */
const CAMERA = 'Camera';

/**
 * A mirror's system keeps each photo of a customer and each printed report as a file, for ever. Nobody opens them there
 * again: the service has the photos, and whoever wanted the report has got it.
 */
export function dropLeftFiles(now = Date.now()): void {
  try {
    for (const file of filesBefore(now - LASTS_MS)) file.delete();
  } catch (error) {
    console.warn('[mirror] 旧照片没能清掉，稍后再试', error);
  }
}

function filesBefore(moment: number) {
  const camera = new Directory(Paths.cache, CAMERA);
  const files = [
    ...(camera.exists ? camera.list() : []),
    ...Paths.document.list().filter(({ name }) => isReportPdf(name)),
  ];
  return files.filter((file) => (file.info().modificationTime ?? 0) < moment);
}
