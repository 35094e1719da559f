import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { HERE } from './ownAddress';

const PICTURES = join(import.meta.dirname, '..', 'pictures');

/** The address of one of the service's own pictures and films; none for one that has not been drawn. */
export const pictureUrl = (path: string): string | undefined =>
  existsSync(join(PICTURES, path)) ? `${HERE}/api/v1/assets/${path}` : undefined;
